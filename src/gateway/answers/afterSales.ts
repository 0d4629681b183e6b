import type {
  RepairServiceItem,
  RepairServiceRequest,
  ReturnCase,
  ReturnEligibleItem,
  ReturnInvoice,
  ReturnRequestSummary,
  ReturnSuborder,
} from '@/models/orders';

import {flag, id, listOf, number, optional, recordOf, text} from './forms';
import {itemsPage} from './pages';

const eligibleReturn = recordOf<ReturnEligibleItem>({
  id,
  order_id: text,
  title: text,
  sku: text,
  quantity_returned: optional(number),
  requires_iban: flag,
});

const returnRequest = recordOf<ReturnRequestSummary>({
  id,
  case_id: text,
  created_at: text,
  title: text,
  sku: text,
});

const returnCase = recordOf<ReturnCase>({
  title: text,
  sku: text,
  additional_data: optional(recordOf({})),
  return_details: recordOf({order_id: text}),
  case_id: text,
  created_at: text,
  status: text,
  contact: optional(recordOf({})),
});

const repairableItem = recordOf<RepairServiceItem>({
  id,
  sku: text,
  title: text,
  order_id: text,
  pickup_dates: optional(listOf<string>(id)),
});

const repairRequest = recordOf<RepairServiceRequest>({
  id,
  created_at: text,
  pickup_dates: optional(listOf<string>(id)),
});

export const afterSalesAnswers = {
  'GET rma/eligible': itemsPage(eligibleReturn),
  'GET rma/requests': itemsPage(returnRequest),
  'GET rma/requests/*': recordOf<{data: {case: ReturnCase}}>({data: recordOf({case: returnCase})}),
  'GET oms/orders/*/rma': recordOf<{order: {suborders: ReturnSuborder[]}}>({
    order: recordOf({suborders: listOf(recordOf({id, increment_id: text}))}),
  }),
  'GET oms/invoices/*/rma': recordOf<{invoices?: ReturnInvoice[]}>({
    invoices: optional(listOf(recordOf({id, payment_method: text, items: optional(listOf(recordOf({id})))}))),
  }),
  'GET service/eligible': itemsPage(repairableItem),
  'GET service/requests': itemsPage(repairRequest),
  'GET service/requests/*': recordOf<{data: {item: RepairServiceRequest}}>({
    data: recordOf({item: repairRequest}),
  }),
};
