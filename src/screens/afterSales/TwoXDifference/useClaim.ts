import {useState} from 'react';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useChange} from '@/features/requests/useChange';
import {whileLoading} from '@/features/requests/whileLoading';
import {failureMessage} from '@/gateway/failureMessage';
import {t} from '@/i18n';
import type {TwoXDifferenceItem, TwoXDifferenceOrder, TwoXDifferenceRequest} from '@/models/orders';
import {useAppNavigation} from '@/navigation/routeParams';
import {isPublicAddress} from '@/utils/webAddresses';

import {sendClaim, sendingKey, sentClaimsKey} from './claimRequests';

export interface ClaimOptions {
  order: TwoXDifferenceOrder;
  product: TwoXDifferenceItem;
  /** The claims that have come since the forms were opened. */
  findNewClaims: () => Promise<TwoXDifferenceRequest[]>;
  onSent: (product: TwoXDifferenceItem) => void;
}

function linkError(link: string) {
  if (!link) {
    return t('myAccount:twoXDifference:requireLink');
  }
  return isPublicAddress(link) ? undefined : 'Aceasta valoare nu reprezinta un url valid';
}

/** The claim that a product is cheaper elsewhere. */
export function useClaim({order, product, findNewClaims, onSent}: ClaimOptions) {
  const navigation = useAppNavigation();
  const addMessage = useAddMessage();
  const [link, setLink] = useState('');
  const [error, setError] = useState<string>();
  const {increment_id, source} = order;
  const {product_sku: sku, product_name} = product;

  const {send, isBusy} = useChange<string>(
    competitor_url => sendClaim({increment_id, sku, competitor_url, source}),
    {
      key: sendingKey(order, sku),
      refreshes: [sentClaimsKey],
      findAnswer: async () =>
        (await findNewClaims()).find(
          claim => claim.increment_id === increment_id && claim.product_name === product_name,
        ) ?? null,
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
      setError(linkError(text));
    },
    send: () => void whileLoading(async () => void (await send(link))),
  };
}
