import type {CardInfoDetail} from '@/components/CardInfo/CardRows';
import type {RepairServiceRequest} from '@/models/orders';
import {formatDate} from '@/utils/formatDate';

/** A product to repair, or a repair request. */
export type RepairRecord = Partial<RepairServiceRequest>;

/** What a card leads to: the choice of the product, or the request's details. */
export type RepairCardButton = 'select' | 'detail';

export const caseNumber = ({case_id}: RepairRecord) => case_id || 'In asteptare';

/** The rows of a card. One without a button shows all that is known of the purchase. */
export function repairRows(
  record: RepairRecord,
  labelRow: CardInfoDetail,
  buttonType?: RepairCardButton,
): CardInfoDetail[] {
  const {order_id, created_at, invoice_id, status_description, awb_status, quantity} = record;
  const {warranty_start, warranty_end, pickup_date} = record;
  const isDetail = buttonType === 'detail';
  const isFull = !buttonType;
  const row = (label: string, info: string | number | null | undefined, isShown: boolean) => ({
    label,
    info,
    isHidden: !isShown,
  });
  const dateRow = (label: string, date: string | undefined, isShown: boolean) =>
    row(label, date && formatDate(date), isShown && Boolean(date));

  return [
    row('Nr. cerere:', caseNumber(record), isDetail),
    row('Nr. comanda:', order_id, isFull && Boolean(order_id)),
    dateRow('Data. initiere:', created_at, isDetail),
    row('Nr. factura:', invoice_id, isFull && invoice_id != null),
    row('Status:', status_description, (isDetail || isFull) && status_description != null),
    {...labelRow, isHidden: labelRow.isHidden || !(isDetail || isFull)},
    row('Status AWB:', awb_status, (isDetail || isFull) && Boolean(awb_status)),
    row('Cant. disponibila:', quantity, !isDetail && Boolean(quantity)),
    dateRow('Inceput garantie:', warranty_start, isFull),
    dateRow('Valabilitate garantie:', warranty_end, !isDetail),
    dateRow('Data ridicare:', pickup_date, isFull),
  ];
}
