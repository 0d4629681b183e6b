import {useEffect, useRef} from 'react';
import {useSelector} from 'react-redux';

import {useAppForm} from '@/components/form/useAppForm';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useChange} from '@/features/requests/useChange';
import {failureMessage} from '@/gateway/failureMessage';
import type {ReturnEligibleItem, ReturnRequestBody, ReturnRequestSummary} from '@/models/orders';
import {getAuthInfoState} from '@/state/selectors';

import {loadRequestsPage, returnsKey, sendReturn} from '../returnRequests';
import {type BankDetails, emptyReturn, returnBody, type ReturnValues} from './returnBody';

const NOT_SENT = 'Ceva nu a functionat corect. Te rugam sa incerci mai tarziu';

const loadLatest = async () => (await loadRequestsPage(1)).items;

/** Remembers the latest requests, so that after a lost answer the new one can be told from them. */
function useNewRequest() {
  const known = useRef<Promise<ReturnRequestSummary[]>>(undefined);
  useEffect(() => {
    known.current = loadLatest();
    // Only a lost answer needs them.
    known.current.catch(() => undefined);
  }, []);
  return async (sku: string) => {
    const ids = (await known.current)?.map(({id}) => id);
    return (await loadLatest()).find(request => request.sku === sku && !ids?.includes(request.id)) ?? null;
  };
}

/** A request to return a product. `onSent` is called once the shop has it, also when the form was closed meanwhile. */
export function useReturnForm(item: ReturnEligibleItem, bankDetails: BankDetails, onSent: () => void) {
  const addMessage = useAddMessage();
  const customer = useSelector(getAuthInfoState)?.customer;
  const email = customer?.email ?? '';
  const form = useAppForm<ReturnValues>({
    mode: 'all',
    values: {...emptyReturn, email},
  });
  const {trigger} = form;
  useEffect(() => {
    // An account without an e-mail: the empty field says at once that it is needed.
    void trigger('email');
  }, [email, trigger]);

  const findNewRequest = useNewRequest();
  const {send, isBusy} = useChange<ReturnRequestBody>(sendReturn, {
    key: [...returnsKey, 'send', item.id],
    refreshes: [returnsKey],
    findAnswer: ({item_id}) => findNewRequest(item_id),
    onDone: onSent,
    // A lost connection too: the shopper has to know that nothing was sent.
    onFailure: error => addMessage(failureMessage(error) || NOT_SENT),
  });

  return {
    form,
    isBusy,
    send: form.handleSubmit(
      async values => void (await send(returnBody(values, item, bankDetails, customer))),
    ),
  };
}
