import {useSelector} from 'react-redux';

import {useAppForm} from '@/components/form/useAppForm';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {loadRepairsPage, repairsKey, sendRepair} from '@/features/repairs/repairRequests';
import {useChange} from '@/features/requests/useChange';
import {useNewRecords} from '@/features/requests/useNewRecords';
import type {RepairRequestBody, RepairServiceItem} from '@/models/orders';
import {getAuthInfoState} from '@/state/selectors';

import {repairBody, type RepairValues} from './repairBody';

const NOT_SENT = 'Ceva nu a functionat corect. Te rugam sa verifici datele introduse si sa incerci din nou.';

const loadLatest = async () => (await loadRepairsPage(1)).items;

/** A request to repair a product. `onSent` is called once the shop has it, also when the form was closed meanwhile. */
export function useRepairForm(item: RepairServiceItem, onSent: () => void) {
  const addMessage = useAddMessage();
  const customer = useSelector(getAuthInfoState)?.customer;
  const form = useAppForm<RepairValues>({mode: 'all', defaultValues: {description: ''}});
  const findNewRequests = useNewRecords(loadLatest);
  const {send, isBusy} = useChange<RepairRequestBody>(sendRepair, {
    key: [...repairsKey, 'send', item.id],
    refreshes: [repairsKey],
    findAnswer: async ({sku}) => (await findNewRequests()).find(request => request.sku === sku) ?? null,
    onDone: onSent,
    onFailure: () => addMessage(NOT_SENT),
  });

  return {
    control: form.control,
    isBusy,
    send: form.handleSubmit(async values => void (await send(repairBody(values, item, customer)))),
  };
}
