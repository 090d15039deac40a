/*
 * Keeps the current page number within 1 and the maximum and announces each step through
 * PageNavigated. Buttons and swipes end in the same two methods, and the label and icons change
 * only when SetNavigationNumbers is called.
 */
#include "story/journal/PageNavigation.h"

#include <fmt/format.h>

namespace Quillmere {

void PageNavigation::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), PageNavigation, _nextButton, _previousButton, _nextButtonActiveIcon,
           _nextButtonDeactiveIcon, _previousButtonActiveIcon, _previousButtonDeactiveIcon, _pageNumberLabel,
           _swipeDetector);
}

void PageNavigation::Subscribe() {
    // The flag makes a second call harmless, so Initialize and Subscribe may both be used.
    if (std::exchange(_subscribed, true)) return;
    _nextButton->clicked.Add(this, &PageNavigation::OnNext);
    _previousButton->clicked.Add(this, &PageNavigation::OnPrevious);
    _swipeDetector->OnSwipe.Add(this, &PageNavigation::OnSwipe);
}

void PageNavigation::Unsubscribe() {
    if (!std::exchange(_subscribed, false)) return;
    // This also runs from OnDestroy, when the buttons or the detector may already be gone.
    if (_nextButton) _nextButton->clicked.Remove(this, &PageNavigation::OnNext);
    if (_previousButton) _previousButton->clicked.Remove(this, &PageNavigation::OnPrevious);
    if (_swipeDetector) _swipeDetector->OnSwipe.Remove(this, &PageNavigation::OnSwipe);
}

void PageNavigation::SetNavigationNumbers(int currentPageNumber, int maxPageNumber) {
    _currentPageNumber = currentPageNumber;
    _maxPageNumber = maxPageNumber;
    _pageNumberLabel->text = fmt::format("{} / {}", currentPageNumber, maxPageNumber);
    bool isLast = currentPageNumber == maxPageNumber, isFirst = currentPageNumber == 1;
    _nextButtonActiveIcon->SetActive(!isLast);
    _nextButtonDeactiveIcon->SetActive(isLast);
    _previousButtonActiveIcon->SetActive(!isFirst);
    _previousButtonDeactiveIcon->SetActive(isFirst);
}

void PageNavigation::OnNext() {
    // The number has changed before the listeners hear of it. One that refuses the step must put
    // the old number back with SetNavigationNumbers, as StoryPage does.
    if (_currentPageNumber < _maxPageNumber) PageNavigated.Raise(++_currentPageNumber);
}

void PageNavigation::OnPrevious() {
    if (_currentPageNumber > 1) PageNavigated.Raise(--_currentPageNumber);
}

void PageNavigation::OnSwipe(SwipeData swipe) {
    // A swipe to the left leads forward, as if the leaf were pulled over.
    if (swipe.Direction == SwipeDirection::Left) OnNext();
    if (swipe.Direction == SwipeDirection::Right) OnPrevious();
}

} // namespace Quillmere
