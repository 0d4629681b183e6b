/*
 * Runs addPack for the members and turns its count into a message: all added, some added, or none.
 */
import {useState} from 'react';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {OWN_SELLER_ID} from '@/config/buildSettings';
import {t} from '@/i18n';
import type {BundleMember, OfferSeller} from '@/models/product';
import {openCart} from '@/navigation/navigate';

import {addPack} from './addPack';

/** Adds a pack to the cart, and shows whether all of its products were added. */
export function useAddPack(members: readonly BundleMember[], seller: OfferSeller | undefined) {
  const addMessage = useAddMessage();
  const [isAdding, setIsAdding] = useState(false);

  const add = async () => {
    if (isAdding) {
      return;
    }
    setIsAdding(true);
    // addPack collects failed requests instead of throwing, so the next line is reached and the
    // button is freed after failures too.
    const {count, isConnectionLost} = await addPack(members, seller?.id ?? OWN_SELLER_ID);
    setIsAdding(false);
    if (count === members.length) {
      addMessage('Produsele au fost adaugate in cos', 'success', t('misc:seeCart'), openCart);
    } else if (count > 0) {
      // Reached with two of three products added, for example.
      addMessage('Doar o parte din produse au fost adaugate in cos', 'info', t('misc:seeCart'), openCart);
    } else if (!isConnectionLost) {
      // When every request failed for want of a connection, no message is added here.
      addMessage(t('product:failedToAddInCart'));
    }
  };

  return {isAdding, add};
}
