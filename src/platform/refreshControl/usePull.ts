import {useEffect, useEffectEvent, useRef, useState} from 'react';

/** Distance of the finger, in pixels, from which letting go refreshes. The indicator moves half as far. */
const REFRESH_DISTANCE = 120;
const MAX_DISTANCE = 180;
/** A shorter movement is a tap. */
const TAP_TOLERANCE = 8;

const scrollerOf = (frame: HTMLElement) => frame.firstElementChild as HTMLElement | null;

/** Follows a pull, by finger or mouse, on the scroll view that is the frame's first child. `distance` is the indicator's. */
export function usePull(isRefreshing: boolean, onRefresh: () => void) {
  const frame = useRef<HTMLElement>(null);
  const [distance, setDistance] = useState(0);

  const refresh = useEffectEvent(() => {
    if (!isRefreshing) {
      onRefresh();
    }
  });

  useEffect(() => {
    const element = frame.current;
    const scroller = element && scrollerOf(element);
    if (!scroller) {
      return;
    }
    scroller.style.overscrollBehaviorY = 'contain';
    let start: {x: number; y: number} | undefined;
    let pulled = 0;

    const begin = (x: number, y: number) => {
      start = scroller.scrollTop <= 0 ? {x, y} : undefined;
      pulled = 0;
    };
    const move = (x: number, y: number) => {
      if (!start) {
        return;
      }
      const down = y - start.y;
      const aside = Math.abs(x - start.x);
      if (pulled === 0 && Math.max(Math.abs(down), aside) < TAP_TOLERANCE) {
        return;
      }
      // The first movement decides whether this is a pull, scrolling or a horizontal swipe.
      if (pulled === 0 && (scroller.scrollTop > 0 || down < aside)) {
        start = undefined;
        return;
      }
      pulled = Math.min(Math.max(down, 1), MAX_DISTANCE);
      setDistance(pulled / 2);
    };
    const end = () => {
      if (pulled >= REFRESH_DISTANCE) {
        refresh();
      }
      start = undefined;
      setDistance(0);
    };

    const touchStart = ({touches}: TouchEvent) => begin(touches[0].clientX, touches[0].clientY);
    const touchMove = ({touches}: TouchEvent) => move(touches[0].clientX, touches[0].clientY);
    const mouseDown = (event: MouseEvent) => event.button === 0 && begin(event.clientX, event.clientY);
    const mouseMove = (event: MouseEvent) => move(event.clientX, event.clientY);
    const mouseUp = () => start && end();
    /** Keeps the browser from dragging images and selecting text. */
    const preventDrag = (event: Event) => start && event.preventDefault();
    /** The mouse button was released after a pull, not after a click. */
    const click = (event: MouseEvent) => {
      if (pulled > 0) {
        event.stopPropagation();
        event.preventDefault();
        pulled = 0;
      }
    };

    const listening = new AbortController();
    const {signal} = listening;
    scroller.addEventListener('touchstart', touchStart, {passive: true, signal});
    scroller.addEventListener('touchmove', touchMove, {passive: true, signal});
    scroller.addEventListener('touchend', end, {signal});
    scroller.addEventListener('touchcancel', end, {signal});
    scroller.addEventListener('mousedown', mouseDown, {signal});
    window.addEventListener('mousemove', mouseMove, {signal});
    window.addEventListener('mouseup', mouseUp, {signal});
    scroller.addEventListener('dragstart', preventDrag, {signal});
    scroller.addEventListener('selectstart', preventDrag, {signal});
    scroller.addEventListener('click', click, {capture: true, signal});
    return () => listening.abort();
  }, []);

  return {frame, distance, isLongEnough: distance >= REFRESH_DISTANCE / 2};
}
