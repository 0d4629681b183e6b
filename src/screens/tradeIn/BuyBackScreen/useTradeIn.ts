/*
 * Loads the questions and devices for a visit and sends estimates, refusals and acceptances. All
 * three go through submit; they differ in offer_status and in how the outcome is treated, since an
 * acceptance is answered by a message.
 */
import {useState} from 'react';

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useChange} from '@/features/requests/useChange';
import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import {brandWord} from '@/i18n/editionWords';
import type {BuyBackInfo, BuyBackRequest} from '@/models/promotions';
import {logFailure} from '@/state/logFailure';

export const referenceText = (reference: string) =>
  `Poți finaliza buyback-ul împreună cu consultanții noștri, prezinta-te cu codul ${reference} in orice magazin ${brandWord}.`;

const loadInfo = async () =>
  (await orvikAxiosInstance.get<BuyBackInfo>('reriduzodevodudo/remote-tradein/get-data')).data;

const submit = (request: BuyBackRequest) =>
  orvikAxiosInstance.post('/reriduzodevodudo/remote-tradein/submit-data', {request});

let visits = 0;

/** The trade-in service. Each visit of the screen has a reference of its own, which all its submissions carry. */
export function useTradeIn() {
  // The initialiser runs on mounting and not on later renders, so the number stays the same
  // throughout a visit. As part of the key it makes the next visit load anew, while freshFor keeps
  // the data, and so the reference, unchanged within one.
  const [visit] = useState(() => ++visits);
  const {
    data: buybackInfo,
    hasFailed,
    reload,
  } = useRequest(['trade-in', visit], loadInfo, {freshFor: Infinity});
  const acceptance = useChange(submit, {
    onDone: (_, {reference_number}) => addMessage(referenceText(reference_number), 'success'),
    failure: t('myAccount:returnProducts:errorMessage'),
  });
  return {
    buybackInfo,
    hasFailed,
    reload: () => void reload(),
    /** An estimate or a refusal: nothing depends on it, so its failure isn't shown. */
    report: (request: BuyBackRequest) => {
      // Catches the rejection here because the caller doesn't wait for the result.
      submit(request).catch((error: unknown) => logFailure('The trade-in was not reported', error));
    },
    accept: (request: BuyBackRequest) => void acceptance.send(request),
    isAccepting: acceptance.isBusy,
  };
}
