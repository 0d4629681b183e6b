import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {useAppForm} from '@/components/form/useAppForm';
import {useChange} from '@/features/requests/useChange';
import {useNewRecords} from '@/features/requests/useNewRecords';
import type {ReturnEligibleItem, ReturnRequestBody} from '@/models/orders';
import {getAuthInfoState} from '@/state/selectors';

import {loadRequestsPage, returnsKey, sendingKey, sendReturn} from '../returnRequests';
import {type BankDetails, emptyReturn, isReturnOf, returnBody, type ReturnValues} from './returnBody';

const loadLatest = async () => (await loadRequestsPage(1)).items;

/** A request to return a product. `onSent` is called once the shop has it, also when the form was closed meanwhile. */
export function useReturnForm(item: ReturnEligibleItem, bankDetails: BankDetails, onSent: () => void) {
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

  const findNewRequests = useNewRecords(loadLatest);
  const {send, isBusy} = useChange<ReturnRequestBody>(sendReturn, {
    key: sendingKey(item.id),
    refreshes: [returnsKey],
    findAnswer: async body => (await findNewRequests()).find(({sku}) => isReturnOf(body, sku)) ?? null,
    onDone: onSent,
    failure: 'Ceva nu a functionat corect. Te rugam sa incerci mai tarziu',
  });

  return {
    form,
    isBusy,
    send: form.handleSubmit(
      async values => void (await send(returnBody(values, item, bankDetails, customer))),
    ),
  };
}
