/** A shorter movement is a click. */
const CLICK_TOLERANCE = 6; // px
/** After the release the content moves on as far as it would have in this time. */
const MOMENTUM_TIME = 250; // ms
/** Duration of the browser's smooth scrolling, during which it must not snap. */
const SMOOTH_SCROLL_TIME = 600; // ms
/** A mouse that has rested this long before the release gives no momentum. */
const REST_TIME = 60; // ms

interface Swipe {
  scroller: HTMLElement;
  start: MouseEvent;
  startOffset: number;
  last: MouseEvent;
  speed: number;
  hasMoved: boolean;
}

let swipe: Swipe | undefined;
let wasSwiped = false;

function horizontalScroller(target: EventTarget | null): HTMLElement | undefined {
  let element = target instanceof Element ? target : null;
  if (element?.closest('input, textarea, select')) {
    return undefined;
  }
  while (element) {
    if (
      element instanceof HTMLElement &&
      element.scrollWidth > element.clientWidth &&
      ['auto', 'scroll'].includes(getComputedStyle(element).overflowX)
    ) {
      return element;
    }
    element = element.parentElement;
  }
  return undefined;
}

function begin(event: MouseEvent) {
  wasSwiped = false;
  const scroller = event.button === 0 ? horizontalScroller(event.target) : undefined;
  swipe = scroller && {
    scroller,
    start: event,
    startOffset: scroller.scrollLeft,
    last: event,
    speed: 0,
    hasMoved: false,
  };
}

function follow(event: MouseEvent) {
  if (!swipe) {
    return;
  }
  const {scroller, start, startOffset, last} = swipe;
  const aside = Math.abs(event.clientX - start.clientX);
  const down = Math.abs(event.clientY - start.clientY);
  if (!swipe.hasMoved && Math.max(aside, down) < CLICK_TOLERANCE) {
    return;
  }
  if (!swipe.hasMoved && down > aside) {
    swipe = undefined;
    return;
  }
  swipe.hasMoved = true;
  scroller.style.scrollSnapType = 'none';
  scroller.scrollLeft = startOffset + start.clientX - event.clientX;
  if (event.timeStamp > last.timeStamp) {
    swipe.speed = (last.clientX - event.clientX) / (event.timeStamp - last.timeStamp);
    swipe.last = event;
  }
}

function end({timeStamp}: MouseEvent) {
  if (swipe?.hasMoved) {
    const {scroller, startOffset, last, speed} = swipe;
    wasSwiped = true;
    const hasMomentum = timeStamp - last.timeStamp < REST_TIME;
    const target = scroller.scrollLeft + (hasMomentum ? speed * MOMENTUM_TIME : 0);

    scroller.style.removeProperty('scroll-snap-type');
    const isPaged = getComputedStyle(scroller).scrollSnapType !== 'none';
    scroller.style.scrollSnapType = 'none';
    setTimeout(() => scroller.style.removeProperty('scroll-snap-type'), SMOOTH_SCROLL_TIME);

    const width = scroller.clientWidth;
    const pages = Math.abs(target - startOffset) > width / 3 ? Math.sign(target - startOffset) : 0;
    const left = (isPaged ? startOffset + pages * width : target) - scroller.scrollLeft;
    // Not `scrollTo`, which React Native for Web replaces on its scroll views.
    scroller.scrollBy({left, behavior: 'smooth'});
  }
  swipe = undefined;
}

function preventClick(event: MouseEvent) {
  if (wasSwiped) {
    event.stopPropagation();
    event.preventDefault();
  }
}

/** For elements that are dragged instead of scrolled: ignores the click at the end. */
export function ignoreClickOfSwipe() {
  wasSwiped = true;
}

/** Keeps the browser from dragging images and selecting text. */
const preventDrag = (event: Event) => swipe && event.preventDefault();

// Horizontal lists show no scroll bar, and most mice have only a vertical wheel. With this a mouse drags them like a finger.
window.addEventListener('mousedown', begin);
window.addEventListener('mousemove', follow);
window.addEventListener('mouseup', end);
window.addEventListener('click', preventClick, {capture: true});
window.addEventListener('dragstart', preventDrag);
window.addEventListener('selectstart', preventDrag);
