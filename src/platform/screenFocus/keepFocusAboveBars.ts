/** Width of the browser's focus outline. */
const OUTLINE = 4;

const scrolls = (element: Element) =>
  /auto|scroll/.test(getComputedStyle(element).overflowY) && element.scrollHeight > element.clientHeight;

function scrollViewAround(element: Element): HTMLElement | undefined {
  let around = element.parentElement;
  while (around && !scrolls(around)) {
    around = around.parentElement;
  }
  return around ?? undefined;
}

/** The top edge of whatever lies over the scroll view at a point, or the point's own height. */
function topOfCover(scrollView: Element, x: number, y: number): number {
  let top = y;
  let part = document.elementFromPoint(x, y - 1);
  while (part && !part.contains(scrollView) && !scrollView.contains(part)) {
    // What lets touches through is a frame around the bar.
    if (getComputedStyle(part).pointerEvents !== 'none' && part.clientHeight > 0) {
      top = Math.min(top, part.getBoundingClientRect().top);
    }
    part = part.parentElement;
  }
  return top;
}

/** How much of a scroll view's end lies beneath the tab bar and the bar with buttons above it. */
function coveredHeight(scrollView: Element): number {
  const {left, width, top, bottom} = scrollView.getBoundingClientRect();
  const middle = left + width / 2;
  const edge = topOfCover(scrollView, middle, topOfCover(scrollView, middle, bottom));
  // Otherwise a screen lies over it, which is sliding away.
  return edge > top ? bottom - edge : 0;
}

// After this event the browser scrolls the focused element into view. It would end beneath a bar, if not for this padding.
document.addEventListener('focusin', ({target}) => {
  const scrollView = scrollViewAround(target as Element);
  if (scrollView) {
    scrollView.style.scrollPaddingBottom = `${coveredHeight(scrollView) + OUTLINE}px`;
  }
});
