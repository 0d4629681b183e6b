/*
 * Keeps the state of one product's claim: the typed link, its error and the sending. changeLink
 * checks the text on each edit, and send posts it with the order's number, source and the
 * product's sku. Success is reported through onSent or a general message, and failure ends up in
 * the same error that the check uses.
 */
import {useState} from 'react';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {addsTo, useKnownRecords} from '@/features/requests/addsTo';
import {useChange} from '@/features/requests/useChange';
import {whileLoading} from '@/features/requests/whileLoading';
import {failureMessage} from '@/gateway/failureMessage';
import {t} from '@/i18n';
import type {TwoXDifferenceItem, TwoXDifferenceOrder} from '@/models/orders';
import {useAppNavigation} from '@/navigation/routeParams';
import {isPublicAddress} from '@/utils/webAddresses';

import {knownClaimsKey, loadSentClaimsPage, sendClaim, sendingKey, sentClaimsKey} from './claimRequests';

/**
 * One page is enough to find a claim that was just sent, as the latest come first.
 */
const loadLatest = async () => (await loadSentClaimsPage(1)).items;

export interface ClaimOptions {
  order: TwoXDifferenceOrder;
  product: TwoXDifferenceItem;
  onSent: (product: TwoXDifferenceItem) => void;
}

/**
 * Returns the message to show, or undefined for a usable link. The empty text is handled first, to
 * get its own message.
 */
function linkError(link: string) {
  if (!link) {
    return t('myAccount:twoXDifference:requireLink');
  }
  return isPublicAddress(link) ? undefined : 'Aceasta valoare nu reprezinta un url valid';
}

/** The claim that a product is cheaper elsewhere. `isOpen`: its form is shown. */
export function useClaim({order, product, onSent}: ClaimOptions, isOpen: boolean) {
  const navigation = useAppNavigation();
  const addMessage = useAddMessage();
  const [link, setLink] = useState('');
  // Starts without a message, so an untouched field isn't marked as wrong although it is empty.
  // Clearing a typed link does show that one is required.
  const [error, setError] = useState<string>();
  const {increment_id, source} = order;
  const {product_sku: sku, product_name} = product;

  // Not under `sentClaimsKey`: the loader would stay until they have been requested again.
  const known = useKnownRecords(knownClaimsKey, loadSentClaimsPage, isOpen);
  const {send, isBusy} = useChange(
    (competitor_url: string) => sendClaim({increment_id, sku, competitor_url, source}),
    {
      key: sendingKey(order, sku),
      refreshes: [sentClaimsKey],
      ...addsTo(
        loadLatest,
        claim => claim.increment_id === increment_id && claim.product_name === product_name,
        known,
      ),
      // Focus is read when the sending is done, not when the button is pressed. If the customer
      // has moved to another screen by then, the success sheet would open out of place, so a
      // general message is added instead.
      onDone: () => {
        if (navigation.isFocused()) {
          onSent(product);
        } else {
          addMessage(t('myAccount:twoXDifference:successMessage'), 'success');
        }
      },
      onFailure: failure => setError(failureMessage(failure, t('myAccount:returnProducts:errorMessage'))),
    },
  );

  return {
    link,
    error,
    isBusy,
    changeLink: (text: string) => {
      setLink(text);
      // Also replaces the message of a failed sending, which lets the button work again once the
      // link is valid.
      setError(linkError(text));
    },
    send: () => void whileLoading(async () => void (await send(link))),
  };
}
