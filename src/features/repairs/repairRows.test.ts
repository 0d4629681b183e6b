import {type RepairCardButton, type RepairRecord, repairRows} from './repairRows';

const product: RepairRecord = {
  id: 7,
  sku: 'TV1',
  order_id: '2700115',
  invoice_id: '',
  quantity: 2,
  warranty_start: '2026-12-26',
  warranty_end: '2028-12-26',
};
const request: RepairRecord = {
  ...product,
  created_at: '2026-12-27T10:00:00',
  status_description: 'In lucru',
  awb_label: 'JVBERi0=',
  awb_status: 'Asteapta curierul',
  pickup_date: '2026-12-29',
};
const shown = (record: RepairRecord, buttonType?: RepairCardButton) =>
  repairRows(record, {label: 'Eticheta AWB:', isHidden: !record.awb_label}, buttonType)
    .filter(({isHidden}) => !isHidden)
    .map(({label, info}) => [label, info].filter(part => part !== undefined).join(' '));

test.each<[string, RepairRecord, RepairCardButton | undefined, string[]]>([
  ['a product to choose', product, 'select', ['Cant. disponibila: 2', 'Valabilitate garantie: 26.12.2028']],
  [
    'the chosen product',
    product,
    undefined,
    [
      'Nr. comanda: 2700115',
      'Nr. factura: ',
      'Cant. disponibila: 2',
      'Inceput garantie: 26.12.2026',
      'Valabilitate garantie: 26.12.2028',
    ],
  ],
  [
    'a request without a number yet',
    request,
    'detail',
    [
      'Nr. cerere: In asteptare',
      'Data. initiere: 27.12.2026',
      'Status: In lucru',
      'Eticheta AWB:',
      'Status AWB: Asteapta curierul',
    ],
  ],
  ['nothing known', {id: 7, quantity: 0}, undefined, []],
])('the card of %s shows what it needs', (_, record, buttonType, rows) => {
  expect(shown(record, buttonType)).toEqual(rows);
});
