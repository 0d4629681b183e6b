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

type StoredReturn = ReturnCase & {id: number; sku: string; quantity: number};
type StorePurchase = InStoreInvoice & {items: OrderItem[]};

type AfterSalesRequest =
  | {kind: 'return'; record: StoredReturn}
  | {kind: 'repair'; record: RepairServiceRequest}
  | {kind: 'claim'; record: TwoXDifferenceRequest};

/** Registered, in processing, approved, rejected. */
export const CLAIM_STATES = [0, 1, 2, 3] as const;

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

  /** A return, repair or claim by its id; without one, the latest that anybody made. */
  findRequest(id?: string): AfterSalesRequest | undefined {
    const all = [...this.byCustomer.values()].flatMap(({returns, repairs, claims}): AfterSalesRequest[] => [
      ...returns.map(record => ({kind: 'return' as const, record})),
      ...repairs.map(record => ({kind: 'repair' as const, record})),
      ...claims.map(record => ({kind: 'claim' as const, record})),
    ]);
    return id
      ? all.find(({record}) => String(record.id) === id)
      : all.sort((one, other) => Number(other.record.id) - Number(one.record.id))[0];
  }

  /** What a customer reads of a request from now on. A claim knows four states, the others any text. */
  moveOn(request: AfterSalesRequest, state: string) {
    const {kind, record} = request;
    if (kind === 'return') {
      record.status = state;
    } else if (kind === 'claim') {
      record.status = CLAIM_STATES.find(known => String(known) === state) ?? record.status;
    } else {
      // The workshop gives a request its number when it looks at it first.
      Object.assign(record, {status_description: state, case_id: record.case_id ?? `SRV${record.id}`});
    }
  }
}
