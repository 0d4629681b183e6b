import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef} from 'react';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {currentCart} from '@/features/cart/model/currentCart';
import {t} from '@/i18n';
import type {Cart} from '@/models/cart';
import {getDonationStart, updateCartStart} from '@/state/cart/actions';
import {getDonationInfoState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

/** The message about products that are missing after a reorder. */
function missingProducts(cart: Cart): string | undefined {
  const texts = cart.messages?.filter(({names_missing}) => names_missing).map(({message}) => message) ?? [];
  return texts.length > 1
    ? // "A1" of "Produsul A1 nu este disponibil".
      t('basket:vendor:vendorErrorMessage', {sku: texts.flatMap(text => text.split(' ')[1] ?? []).join(', ')})
    : texts[0];
}

/** Reads the cart again on each focus, except right after a reorder: then it shows which products are missing. */
export function useBasketVisit() {
  const store = useAppStore();
  const addMessage = useAddMessage();
  const toldOf = useRef<Cart>(null);

  useFocusEffect(
    useCallback(() => {
      const cart = currentCart();
      const missing = cart && cart !== toldOf.current ? missingProducts(cart) : undefined;
      if (missing) {
        toldOf.current = cart;
        addMessage(missing);
      } else if (cart) {
        store.dispatch(updateCartStart());
      }
      if (!getDonationInfoState(store.getState())) {
        store.dispatch(getDonationStart());
      }
    }, [store, addMessage]),
  );
}
