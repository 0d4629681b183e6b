import type {
  InStoreInvoice,
  OrderItem,
  RepairServiceRequest,
  ReturnCase,
  TwoXDifferenceRequest,
} from '../../../src/models/orders';
import type {Reservation} from '../../../src/models/stores';

/** What became of a customer's purchases, in stores too; every list has its latest entry first. */
export interface AfterSales {
  returns: StoredReturn[];
  claims: (TwoXDifferenceRequest & {sku: string})[];
  repairs: RepairServiceRequest[];
  reservations: Reservation[];
  storePurchases: StorePurchase[];
}

export type StoredReturn = ReturnCase & {id: number; sku: string; quantity: number};
export type StorePurchase = InStoreInvoice & {items: OrderItem[]};

export class AfterSalesBook {
  private readonly byCustomer = new Map<number, AfterSales>();
  private lastId = 40_000;

  of(customerId: number): AfterSales {
    const known = this.byCustomer.get(customerId);
    if (known) {
      return known;
    }
    const fresh: AfterSales = {returns: [], claims: [], repairs: [], reservations: [], storePurchases: []};
    this.byCustomer.set(customerId, fresh);
    return fresh;
  }

  nextId(): number {
    return ++this.lastId;
  }
}
