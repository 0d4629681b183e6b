import {useState} from 'react';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {OWN_SELLER_ID} from '@/config/buildSettings';
import {showFailedAddition} from '@/features/cart/changes/sendAddition';
import {RefusalError} from '@/gateway/failureMessage';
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
    const failures = await addPack(members, seller?.id ?? OWN_SELLER_ID);
    setIsAdding(false);
    // These have a reason of their own. Any other refusal means that the product can't be bought now.
    const special = failures.find(({error, mayBeDone}) => mayBeDone || error instanceof RefusalError);
    if (special) {
      showFailedAddition(special);
    } else if (failures.length === 0) {
      addMessage('Produsele au fost adaugate in cos', 'success', t('misc:seeCart'), openCart);
    } else if (failures.length < members.length) {
      addMessage('Doar o parte din produse au fost adaugate in cos', 'info', t('misc:seeCart'), openCart);
    } else {
      addMessage(t('product:failedToAddInCart'));
    }
  };

  return {isAdding, add};
}
