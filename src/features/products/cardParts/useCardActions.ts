import {useLayoutEffect, useRef} from 'react';

import {OWN_SELLER_ID} from '@/config/buildSettings';
import type {AdditionReport} from '@/features/cart/changes/addProduct';
import {useAddToCart} from '@/features/cart/useAddToCart';
import {getLoadingState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

import {rememberTappedCard} from '../tappedCard';
import {useFavoriteToggle} from '../useFavoriteToggle';
import type {CardProps, EventPlace} from './cardProps';
import {isSoldOutOnline, needsProductPage} from './cardRules';

const DOUBLE_PRESS = 200; // ms
const COMPARE_PAUSE = 400; // ms

interface CardActionsInput {
  card: CardProps;
  isFavorite: boolean;
  /** For analytics. */
  addition: AdditionReport;
  favoritePlace: EventPlace;
  /** Ignores double taps on the card. */
  opensOnce?: boolean;
}

/**
 * What the card and its buttons do. The functions stay the same when a list shows another product in the card, so that
 * its buttons don't render again.
 */
export function useCardActions(input: CardActionsInput) {
  const latest = useRef(input);
  useLayoutEffect(() => {
    latest.current = input;
  });
  const store = useAppStore();
  const {addToCart, isAdding} = useAddToCart();
  const changeFavorite = useFavoriteToggle();

  const disabledUntil = useRef(0);
  const pause = (duration: number) => {
    disabledUntil.current = Math.max(disabledUntil.current, Date.now() + duration);
  };

  /** Not shortly after a press on one of the buttons: the second tap of a double tap goes through the loading layer. */
  const openProduct = () => {
    const {card, opensOnce} = latest.current;
    if (Date.now() >= disabledUntil.current) {
      pause(opensOnce ? DOUBLE_PRESS : 0);
      rememberTappedCard(card);
      card.onPress?.();
    }
  };

  const buy = () => {
    const {card, addition} = latest.current;
    if (needsProductPage(card)) {
      openProduct();
    } else if (!isSoldOutOnline(card)) {
      pause(DOUBLE_PRESS);
      if (card.productSKU && !getLoadingState(store.getState())) {
        const sellerId = card.price_seller_id ?? OWN_SELLER_ID;
        const item = {sku: card.productSKU, quantity: 1, seller_id: sellerId};
        void addToCart(item, {productName: card.product?.name, ...addition});
      }
    }
  };

  const toggleFavorite = () => {
    const {card, isFavorite, favoritePlace} = latest.current;
    pause(DOUBLE_PRESS);
    changeFavorite({...card, isFavorite, place: favoritePlace});
  };

  const compare = () => {
    pause(COMPARE_PAUSE);
    latest.current.card.compare?.();
  };

  return {openProduct, buy, toggleFavorite, compare, isAdding: isAdding(input.card.productSKU ?? '')};
}
