/*
 * Holds the state of the return form and sends it. On submit, values that pass validation are
 * turned by returnBody into a request body, which useChange sends under the item's own key, the
 * one SelectProductButton watches. To recognise a return that the shop already has, addsTo gets
 * the first page of requests and isSent.
 */
import {useSelector} from 'react-redux';

import {useAppForm} from '@/components/form/useAppForm';
import {addsTo, useKnownRecords} from '@/features/requests/addsTo';
import {useChange} from '@/features/requests/useChange';
import {t} from '@/i18n';
import type {ReturnEligibleItem, ReturnRequestBody, ReturnRequestSummary} from '@/models/orders';
import {getAuthInfoState} from '@/state/selectors';

import {
  loadRequestsPage,
  loadReturnCase,
  requestsKey,
  returnsKey,
  sendingKey,
  sendReturn,
} from '../returnRequests';
import {
  type BankDetails,
  emptyReturn,
  isCaseOf,
  isReturnOf,
  returnBody,
  type ReturnValues,
} from './returnBody';

const loadLatest = async () => (await loadRequestsPage(1)).items;

/** The list tells the product alone. */
async function isSent({id, sku}: ReturnRequestSummary, body: ReturnRequestBody): Promise<boolean> {
  // The sku comparison needs no request and goes first, so the case is loaded only for a request
  // about the same product.
  return isReturnOf(body, sku) && isCaseOf(body, await loadReturnCase(id));
}

/** A request to return a product. `onSent` is called once the shop has it, also when the form was closed meanwhile. */
export function useReturnForm(item: ReturnEligibleItem, bankDetails: BankDetails, onSent: () => void) {
  // Without a signed-in customer this is undefined, and the email field starts empty.
  const customer = useSelector(getAuthInfoState)?.customer;
  const form = useAppForm<ReturnValues>({
    mode: 'all',
    values: {...emptyReturn, email: customer?.email ?? ''},
  });
  const known = useKnownRecords(requestsKey, loadRequestsPage);
  const {send, isBusy} = useChange(sendReturn, {
    key: sendingKey(item.id),
    refreshes: [returnsKey],
    ...addsTo(loadLatest, isSent, known),
    onDone: onSent,
    failure: t('misc:tryLater'),
  });

  return {
    form,
    isBusy,
    send: form.handleSubmit(
      async values => void (await send(returnBody(values, item, bankDetails, customer))),
    ),
  };
}
