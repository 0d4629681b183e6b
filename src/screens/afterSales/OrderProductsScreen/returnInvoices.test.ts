/*
 * Follows three answers through mapInvoices, formatReceivedInvoices and toEligibleItem, to check
 * that an invoice gets its order part by position and that its items become records for the return
 * form.
 */
import {formatReceivedInvoices, mapInvoices, toEligibleItem} from './returnInvoices';

const suborders = [
  {id: 1, increment_id: '2105-1', seller_name: 'Velmar'},
  {id: 2, increment_id: '2105-12'},
  {id: 3, increment_id: '2105-14'},
];
const item = {id: 5, item_name: 'Televizor', image_url: '/tv.jpg', qty: 2, sku: 'TV1'};

test('invoices know their seller’s part of the order, and their items fit the return form', () => {
  // The empty second answer still takes up position 1, so invoice 32 at position 2 gets '2105-14'
  // and not '2105-12'. It has no items field, which must give an empty list.
  const answers = [{invoices: [{id: 31, payment_method: 'payu_cc', items: [item]}]}, {}];
  const last = {invoices: [{id: 32, payment_method: 'cash_on_delivery'}]};
  const invoices = formatReceivedInvoices(mapInvoices([...answers, last], suborders));
  expect(invoices.map(({increment_id, items}) => [increment_id, items.length])).toEqual([
    ['2105-1', 1],
    ['2105-14', 0],
  ]);
  const [invoice] = invoices;
  expect(toEligibleItem(invoice.items[0], invoice)).toMatchObject({
    id: 5,
    order_id: '2105-1',
    invoice_id: 31,
    title: 'Televizor',
    image: '/tv.jpg',
    quantity: 2,
  });
});
