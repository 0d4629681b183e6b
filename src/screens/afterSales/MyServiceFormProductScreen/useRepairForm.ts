/*
 * Holds the repair form and sends it as a tracked change. `handleSubmit` validates first, then
 * `repairBody` builds the request and `send` passes it to `sendRepair`. The helpers given to
 * `addsTo` serve to recognise the sent request among the latest repairs.
 */
import {useSelector} from 'react-redux';

import {useAppForm} from '@/components/form/useAppForm';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {
  loadRepair,
  loadRepairsPage,
  repairListKey,
  repairsKey,
  sendRepair,
} from '@/features/repairs/repairRequests';
import {addsTo, useKnownRecords} from '@/features/requests/addsTo';
import {holds} from '@/features/requests/holds';
import {useChange} from '@/features/requests/useChange';
import type {RepairRequestBody, RepairServiceItem, RepairServiceRequest} from '@/models/orders';
import {getAuthInfoState} from '@/state/selectors';

import {repairBody, type RepairValues} from './repairBody';

const NOT_SENT = 'Ceva nu a functionat corect. Te rugam sa verifici datele introduse si sa incerci din nou.';

/**
 * Reads the first page only. For each repair `isSent` compares the sku first, so the details are
 * loaded just for those with the same one.
 */
const loadLatest = async () => (await loadRepairsPage(1)).items;

/** Only the details hold the description. */
const isSent = async ({id, sku}: RepairServiceRequest, sent: RepairRequestBody) =>
  sku === sent.sku &&
  holds(await loadRepair(id), {order_id: sent.order_id, service_details: sent.service_details});

/** A request to repair a product. `onSent` is called once the shop has it, also when the form was closed meanwhile. */
export function useRepairForm(item: RepairServiceItem, onSent: () => void) {
  const addMessage = useAddMessage();
  const customer = useSelector(getAuthInfoState)?.customer;
  // Mode 'all' validates on change and on blur, which keeps `isValid` current for the send button.
  const form = useAppForm<RepairValues>({mode: 'all', defaultValues: {description: ''}});
  // Uses the same key and loader as the list of initiated requests.
  const known = useKnownRecords(repairListKey('initiated'), loadRepairsPage);
  const {send, isBusy} = useChange(sendRepair, {
    key: [...repairsKey, 'send', item.id],
    refreshes: [repairsKey],
    ...addsTo(loadLatest, isSent, known),
    onDone: onSent,
    // The values stay in the form after a failure, so the customer can try again.
    onFailure: () => addMessage(NOT_SENT),
  });

  return {
    control: form.control,
    isBusy,
    send: form.handleSubmit(async values => void (await send(repairBody(values, item, customer)))),
  };
}
