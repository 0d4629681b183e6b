import {useEffect, useEffectEvent, useRef, useState} from 'react';

/** A pull this long refreshes; the indicator follows the finger at half its way. */
const LONG_ENOUGH = 120;
const LONGEST = 180;
/** Less than this is still a tap. */
const SLACK = 8;

const scrollerOf = (frame: HTMLElement) => frame.firstElementChild as HTMLElement | null;

/** Follows a pull of the scrolled page in a frame, by finger or mouse. Answers how far it has come. */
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
      if (pulled === 0 && Math.max(Math.abs(down), aside) < SLACK) {
        return;
      }
      // The first steps tell a pull from a scroll and from a swipe through a strip.
      if (pulled === 0 && (scroller.scrollTop > 0 || down < aside)) {
        start = undefined;
        return;
      }
      pulled = Math.min(Math.max(down, 1), LONGEST);
      setDistance(pulled / 2);
    };
    const end = () => {
      if (pulled >= LONG_ENOUGH) {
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
    /** Neither pictures nor texts go along. */
    const holdContent = (event: Event) => start && event.preventDefault();
    /** What lay under the mouse wasn't meant. */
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
    scroller.addEventListener('dragstart', holdContent, {signal});
    scroller.addEventListener('selectstart', holdContent, {signal});
    scroller.addEventListener('click', click, {capture: true, signal});
    return () => listening.abort();
  }, []);

  return {frame, distance, isLongEnough: distance >= LONG_ENOUGH / 2};
}
