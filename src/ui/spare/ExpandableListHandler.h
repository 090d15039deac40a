/*
 * Shows a long vertical list with few views. Setup creates an empty place of the template's size
 * for each entry, and OnFrame lends pooled views to the places in sight and takes them back from
 * the others. Expand changes heights and starts Centre, which scrolls the chosen row to the middle
 * while the heights animate. Both scrollView and itemTemplate have to be set before Setup.
 */
#pragma once

#include "engine/async/Scheduler.h"
#include "engine/ui/FitToContent.h"
#include "engine/ui/LineLayout.h"
#include "engine/ui/ScrollView.h"
#include "ui/ObjectsPool.h"
#include "ui/UIAnimation.h"
#include "ui/spare/ExpandableListItem.h"

#include <algorithm>
#include <vector>

namespace Quillmere {

// A long list that has views only for the rows in sight. One row at a time can be taller.
template <class T> class ExpandableListHandler : public Component {
public:
    using Item = ExpandableListItem<T>;

    Ref<ScrollView> scrollView;
    Ref<Item> itemTemplate;
    float expandAnimDuration = 0.3f;
    Event<Ref<Item>> OnItemCreated;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    void Setup(std::vector<T> data) {
        Clear();
        _data = std::move(data);
        // Made on the first Setup and kept, so a template assigned later changes the row sizes but
        // not the pool's source.
        if (!_pool)
            _pool = MakeOwned<ObjectsPool>(&itemTemplate->Host(), 0,
                                           ObjectsPool::CreatePoolContainer(&Host(), "pool_container"));
        // The places give the list its full length without views. With rows of 60 in a window of
        // 600, a thousand entries need about eleven views.
        for (std::size_t i = 0; i < _data.size(); ++i) {
            auto row = Object::New("row", scrollView->content);
            row->SetSize(itemTemplate->Host().Size());
            _rows.push_back({row, {}});
        }
        LayOut();
    }

    // The row that was expanded before closes; so does this one when there is no extra height.
    void Expand(int index, float extraHeight) {
        // A call during the movement is ignored, so one row settles before the next is chosen.
        if (!_moving.Finished() || index < 0 || index >= static_cast<int>(_rows.size())) return;
        float height = itemTemplate->Host().Size().y;
        // With row 2 expanded, Expand(5, 80) brings row 2 back to the template's height and row 5
        // to that height plus 80. Expand(2, 0) leaves -1, so no row is expanded.
        int before = std::exchange(_expanded, extraHeight > 0 ? index : -1);
        for (int changed : {before, index}) {
            if (changed < 0) continue;
            auto& row = _rows[static_cast<std::size_t>(changed)];
            float target = changed == _expanded ? height + extraHeight : height;
            UIAnimation::Height(row.place, target, expandAnimDuration)->Play();
            // A row out of sight has no view; Show gives it the right state when it scrolls in.
            if (row.view) row.view->Setup(_data[static_cast<std::size_t>(changed)], changed == _expanded);
        }
        _moving = Centre(_rows[static_cast<std::size_t>(index)].place);
    }

protected:
    void OnFrame() override {
        for (Row& row : _rows) // first, so that their views serve the others
            if (row.view && !InSight(*row.place))
                ObjectsPool::ReturnObjectToPool(&std::exchange(row.view, {})->Host());
        for (std::size_t i = 0; i < _rows.size(); ++i)
            if (!_rows[i].view && InSight(*_rows[i].place)) Show(_rows[i], i);
    }
    void OnDisable() override {
        // The list may be disabled while Centre has scrolling switched off.
        if (scrollView) scrollView->SetEnabled(true);
    }

private:
    struct Row {
        Ref<Object> place;
        Ref<Item> view;
    };

    void Clear() {
        // Stopping Centre skips its last line, so scrolling is switched on again here.
        _moving.Stop();
        scrollView->SetEnabled(true);
        // Views go back before their places are destroyed, so that they can be used again.
        if (_pool) _pool->ReturnAllObjectsToPool();
        for (auto& row : _rows) {
            row.place->SetActive(false); // takes no more room
            row.place->Destroy();
        }
        _rows.clear();
        _expanded = -1;
    }

    // At once, as rows that all lie in one place would all be in sight.
    void LayOut() {
        auto lines = scrollView->content->GetOrAdd<VerticalLayout>();
        lines->Arrange();
        scrollView->content->GetOrAdd<FitToContent>()->Arrange();
        // Repeated because fitting the content has just changed the size that the rows are
        // arranged in.
        lines->Arrange();
        scrollView->SetPosition({0, 1});
    }

    void Show(Row& row, std::size_t index) {
        bool isNew = false;
        row.view = _pool->template GetObject<Item>(row.place, &isNew);
        // Raised only for a view the pool has just made, so listeners attach once and not at every
        // reuse.
        if (isNew) OnItemCreated.Raise(row.view);
        row.view->Setup(_data[index], static_cast<int>(index) == _expanded);
    }

    Rect InView(const Object& place) const {
        Rect rect = place.LocalRect();
        const Object& view = scrollView->Host();
        return {view.ToLocal(place.ToWorld(rect.min)), view.ToLocal(place.ToWorld(rect.max))};
    }
    bool InSight(const Object& place) const {
        Rect row = InView(place), view = scrollView->Host().LocalRect();
        // Only the height counts, and touching is not enough: with a view from -200 to 200, a row
        // from 200 to 260 is out of sight.
        return row.max.y > view.min.y && row.min.y < view.max.y;
    }

    // The finger waits until the row has its height.
    Routine Centre(Ref<Object> place) {
        scrollView->SetEnabled(false);
        for (float left = expandAnimDuration; left > 0; left -= Clock::Delta()) {
            co_await NextFrame();
            // Measured anew in each frame, as the row moves while it and the one before change
            // height.
            float way = scrollView->Host().LocalRect().Centre().y - InView(*place).Centre().y;
            const auto& content = scrollView->content;
            // Takes a growing share of what is left: with 0.3 s and frames of 0.1 s, a third, a
            // half, then all. The limit of 1 keeps a long frame from overshooting.
            float part = std::min(Clock::Delta() / left, 1.0f);
            content->SetAnchoredPosition(content->AnchoredPosition() + Vector2{0, way * part});
            Vector2 position = scrollView->Position();
            // A row near either end cannot reach the middle, so the scroll stops at the edge of
            // the content.
            scrollView->SetPosition({position.x, std::clamp(position.y, 0.0f, 1.0f)});
        }
        scrollView->SetEnabled(true);
    }

    std::vector<T> _data;
    std::vector<Row> _rows;
    Owned<ObjectsPool> _pool;
    int _expanded = -1;
    Routine _moving;
};

} // namespace Quillmere
