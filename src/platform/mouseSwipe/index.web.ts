/** Less than this is still a click. */
const SLACK = 6;
/** A strip that is let go rolls on as far as it would come in this time. */
const ROLLING_TIME = 250; // ms
const SETTLING_TIME = 600; // ms
/** After this rest the mouse has no speed left. */
const REST = 60; // ms

interface Swipe {
  strip: HTMLElement;
  start: MouseEvent;
  startOffset: number;
  last: MouseEvent;
  speed: number;
  hasMoved: boolean;
}

let swipe: Swipe | undefined;
let isClickMeant = true;

function stripAround(target: EventTarget | null): HTMLElement | undefined {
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
  isClickMeant = true;
  const strip = event.button === 0 ? stripAround(event.target) : undefined;
  swipe = strip && {
    strip,
    start: event,
    startOffset: strip.scrollLeft,
    last: event,
    speed: 0,
    hasMoved: false,
  };
}

function follow(event: MouseEvent) {
  if (!swipe) {
    return;
  }
  const {strip, start, startOffset, last} = swipe;
  const aside = Math.abs(event.clientX - start.clientX);
  const down = Math.abs(event.clientY - start.clientY);
  if (!swipe.hasMoved && Math.max(aside, down) < SLACK) {
    return;
  }
  if (!swipe.hasMoved && down > aside) {
    swipe = undefined;
    return;
  }
  swipe.hasMoved = true;
  strip.style.scrollSnapType = 'none';
  strip.scrollLeft = startOffset + start.clientX - event.clientX;
  if (event.timeStamp > last.timeStamp) {
    swipe.speed = (last.clientX - event.clientX) / (event.timeStamp - last.timeStamp);
    swipe.last = event;
  }
}

function end({timeStamp}: MouseEvent) {
  if (swipe?.hasMoved) {
    const {strip, startOffset, last, speed} = swipe;
    isClickMeant = false;
    const isRolling = timeStamp - last.timeStamp < REST;
    const target = strip.scrollLeft + (isRolling ? speed * ROLLING_TIME : 0);

    strip.style.removeProperty('scroll-snap-type');
    const isPaged = getComputedStyle(strip).scrollSnapType !== 'none';
    strip.style.scrollSnapType = 'none';
    setTimeout(() => strip.style.removeProperty('scroll-snap-type'), SETTLING_TIME);

    const width = strip.clientWidth;
    const pages = Math.abs(target - startOffset) > width / 3 ? Math.sign(target - startOffset) : 0;
    const left = (isPaged ? startOffset + pages * width : target) - strip.scrollLeft;
    // React Native puts a `scrollTo` of its own on the element.
    strip.scrollBy({left, behavior: 'smooth'});
  }
  swipe = undefined;
}

function holdClick(event: MouseEvent) {
  if (!isClickMeant) {
    event.stopPropagation();
    event.preventDefault();
  }
}

/** Neither pictures nor texts go along. */
const holdContent = (event: Event) => swipe && event.preventDefault();

// Strips show no scroll bar, and most mice have a wheel for one direction only: the mouse pulls them as a finger does.
window.addEventListener('mousedown', begin);
window.addEventListener('mousemove', follow);
window.addEventListener('mouseup', end);
window.addEventListener('click', holdClick, {capture: true});
window.addEventListener('dragstart', holdContent);
window.addEventListener('selectstart', holdContent);

export {};
