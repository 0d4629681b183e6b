/*
 * Guards the way to the review form: the customer must have an account, then the shop is asked
 * whether this product may be reviewed. The result is either an open form or an error message.
 */
import {useState} from 'react';

import {type GeneralMessageType, useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useLock} from '@/features/requests/useLock';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import {useAppNavigation} from '@/navigation/routeParams';

import {useRequireCustomer} from '../useRequireCustomer';
import {getUserEligibleForPosting} from './getUserEligibleForPosting';

/** Opens the review form, or shows why the customer can't review the product. */
export function useAddReview(sku: string, productId: Id, signInType?: GeneralMessageType) {
  const navigation = useAppNavigation();
  const addMessage = useAddMessage();
  const requireCustomer = useRequireCustomer();
  const lock = useLock();
  const [isChecking, setIsChecking] = useState(false);
  const [isOpen, setIsOpen] = useState(false);

  const start = async () => {
    if (!requireCustomer({message: t('product:noAccountWarningReview'), type: signInType})) {
      return;
    }
    // Needs no finally, because getUserEligibleForPosting turns failures into a text and doesn't
    // reject.
    setIsChecking(true);
    const refusal = await getUserEligibleForPosting(sku, productId);
    setIsChecking(false);
    // The customer may have gone to another screen during the check, where neither the form nor
    // the message should appear.
    if (!navigation.isFocused()) {
      return;
    }
    // An empty text means that there is no objection.
    if (refusal) {
      addMessage(refusal, 'error');
    } else {
      setIsOpen(true);
    }
  };

  return {isChecking, isOpen, start: () => void lock(start), close: () => setIsOpen(false)};
}
