/*
 * Holds the page counter, the controls that move it and the event that reports a move. The owner
 * subscribes it, sets the numbers and answers PageNavigated by showing that page and setting the
 * numbers again.
 */
#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "ui/SwipeDetector.h"

namespace Quillmere {

// Leafs by buttons or swipes, and shows the number of the page.
class PageNavigation : public Component {
public:
    Event<int> PageNavigated; // to that page

    static void Describe(TypeBuilder& type);
    void Initialize() { Subscribe(); }
    void Subscribe();
    void Unsubscribe();
    void SetNavigationNumbers(int currentPageNumber, int maxPageNumber);
    int CurrentPageNumber() const { return _currentPageNumber; }
    int MaxPageNumber() const { return _maxPageNumber; }

protected:
    void OnDestroy() override { Unsubscribe(); }

private:
    void OnNext();
    void OnPrevious();
    void OnSwipe(SwipeData swipe);

    Ref<Button> _nextButton, _previousButton;
    Ref<Object> _nextButtonActiveIcon, _nextButtonDeactiveIcon, _previousButtonActiveIcon,
        _previousButtonDeactiveIcon;
    Ref<Text> _pageNumberLabel;
    Ref<SwipeDetector> _swipeDetector;
    // Until numbers are set, 1 is neither below 0 nor above 1, so no step is possible in either
    // direction.
    int _maxPageNumber = 0, _currentPageNumber = 1;
    bool _subscribed = false;
};

} // namespace Quillmere
