import {useScrollToTop} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import type {ScrollView} from 'react-native';

import {useRouteParams} from '@/navigation/routeParams';

/**
 * The cart's messages, such as those about missing products, are at its top. So it scrolls there whenever a button
 * opens the cart, and when its tab is pressed again. Returns the ref for its scroll view.
 */
export function useCartTop() {
  const scrollView = useRef<ScrollView>(null);
  const {openedAt} = useRouteParams<'CartScreen'>() ?? {};
  useScrollToTop(scrollView);
  useEffect(() => scrollView.current?.scrollTo({y: 0, animated: false}), [openedAt]);

  return (view: ScrollView | null) => {
    scrollView.current = view;
  };
}
