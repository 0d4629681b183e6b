import {useEffect, useEffectEvent, useRef} from 'react';
import type {LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

/** In ms. New rows have been measured by then. */
const LAYOUT_TIME = 100;

/**
 * Calls `loadMore` while less than a screenful is left below what is shown. `FlatList` reports its end only once for
 * the same height, and that report may come while a page is pending; so this follows from where the list stands, and
 * looks again whenever it `canLoad`.
 */
export function useNearEnd(canLoad: boolean, loadMore: () => void) {
  const place = useRef({offset: 0, view: 0, content: 0});

  const look = () => {
    const {offset, view, content} = place.current;
    // A screen that is hidden in the browser has no height.
    if (canLoad && view > 0 && content - offset - view < view) {
      loadMore();
    }
  };
  const lookAgain = useEffectEvent(look);
  useEffect(() => {
    if (canLoad) {
      const timer = setTimeout(() => lookAgain(), LAYOUT_TIME);
      return () => clearTimeout(timer);
    }
  }, [canLoad]);

  return {
    onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
      place.current.offset = nativeEvent.contentOffset.y;
      look();
    },
    onLayout: ({nativeEvent}: LayoutChangeEvent) => {
      place.current.view = nativeEvent.layout.height;
      look();
    },
    onContentSizeChange: (_: number, height: number) => {
      place.current.content = height;
      look();
    },
  };
}
