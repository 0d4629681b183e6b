import type {PageMeta} from '@/models/common';
import type {
  InStoreInvoice,
  Invoice,
  Order,
  OrderAddress,
  OrderItem,
  Suborder,
  TwoXDifferenceItem,
  TwoXDifferenceOrder,
  TwoXDifferenceRequest,
} from '@/models/orders';

import {flag, id, listOf, number, optional, recordOf, text, withDefault} from './forms';
import {pageMeta} from './pages';

type ItemData = OrderItem['additional_data'];

const item = recordOf<OrderItem>({
  product_sku: text,
  product_name: text,
  qty_ordered: optional(number),
  additional_data: withDefault(
    recordOf<ItemData>({
      gift_card: optional(recordOf({})),
      bundle_info: optional(recordOf({})),
      is_reserve_last_on_shelf: optional(flag),
      taxes: optional(listOf(recordOf({code: text}))),
    }),
    {},
  ),
});

const suborder = recordOf<Suborder>({
  increment_id: text,
  order_increment_id: text,
  seller_id: optional(number),
  seller_name: text,
  status: text,
  has_seller_review: optional(flag),
  payment_tax: optional(number),
  items: listOf(item),
});

const address = recordOf<OrderAddress>({
  type: optional(number),
  customer_type: optional(number),
  firstname: text,
  lastname: text,
  street: text,
});

type OrderData = NonNullable<Order['additional_data']>;

const order = recordOf<Order>({
  id,
  increment_id: text,
  registered_at: text,
  created_at: text,
  status: text,
  discount_amount: optional(number),
  billing_address: optional(address),
  shipping_address: optional(address),
  payment: optional(recordOf({additional_data: optional(recordOf({payment_tax_total: optional(number)}))})),
  additional_data: optional(
    recordOf<OrderData>({
      reserve_last_product_on_shelf_user_agreement: optional(flag),
      product_skus: optional(listOf<string>(id)),
      split_shipping: optional(listOf(recordOf({seller: optional(number), name: text}))),
      sgr_taxes: optional(recordOf({details: optional(listOf(recordOf({name: text})))})),
    }),
  ),
  suborders: optional(listOf(suborder)),
});

const invoice = recordOf<Invoice>({
  date: text,
  online: flag,
  awb_number: optional(text),
  awb_status: optional(text),
  online_sale_id: optional(text),
});

const inStoreInvoice = recordOf<InStoreInvoice>({id, increment_id: text, date: text});

type DifferenceItems = {data: {data: {items: TwoXDifferenceItem[]}}};

const differenceItem = recordOf<TwoXDifferenceItem>({
  id,
  product_name: text,
  product_sku: text,
  increment_id: text,
  additional_data: withDefault(recordOf({image_url: text}), {image_url: ''}),
});

export const orderAnswers = {
  'GET oms/orders': recordOf<{orders: Order[]; meta: PageMeta}>({orders: listOf(order), meta: pageMeta}),
  'GET oms/orders/*': recordOf<{order: Order}>({order}),
  'GET oms/invoices': recordOf<{invoices?: Invoice[]}>({invoices: optional(listOf(invoice))}),
  'GET oms/invoices/*/download': recordOf<{invoice?: {pdf_file?: string}}>({
    invoice: optional(recordOf({pdf_file: optional(text)})),
  }),
  'GET oms/offline_invoices': recordOf<{invoices: InStoreInvoice[]; meta: PageMeta}>({
    invoices: listOf(inStoreInvoice),
    meta: pageMeta,
  }),
  'GET oms/offline-orders/*': recordOf<{order: {items?: OrderItem[]}}>({
    order: recordOf({items: optional(listOf(item))}),
  }),
  'GET oms/orders/difference': recordOf<{orders: TwoXDifferenceOrder[]; meta: PageMeta}>({
    orders: listOf(recordOf({id, increment_id: text, created_at: text, source: text})),
    meta: pageMeta,
  }),
  'GET oms/orders/difference/requests': recordOf<{requests: TwoXDifferenceRequest[]; meta: PageMeta}>({
    requests: listOf(
      recordOf({
        id,
        increment_id: text,
        created_at: text,
        image_url: text,
        product_name: text,
        status: optional(number),
      }),
    ),
    meta: pageMeta,
  }),
  'GET oms/orders/difference/*/items': recordOf<DifferenceItems>({
    data: recordOf({data: recordOf({items: listOf(differenceItem)})}),
  }),
};
