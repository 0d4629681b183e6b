import {randomUUID} from 'node:crypto';

import type {CartVoucher} from '../../../src/models/cart';
import type {
  Customer,
  CustomerAddress,
  CustomerDeviceLogin,
  NewsletterChoice,
} from '../../../src/models/customer';
import type {SavedPaymentCard} from '../../../src/models/payments';
import {endedSession} from '../../core/refusals';
import {localNumber} from '../../core/telephone';

/** All that the shop keeps about one person, orders and cart aside. */
export interface Account {
  customer: Customer;
  password: string;
  addresses: CustomerAddress[];
  cards: SavedPaymentCard[];
  vouchers: CartVoucher[];
  campaigns: NewsletterChoice[];
  newsletters: NewsletterChoice[];
  devices: DeviceLogin[];
  /** Skus, latest first. */
  favourites: string[];
}

/** A sign-in on some device; `token` is missing for those that happened before the shop opened. */
export type DeviceLogin = CustomerDeviceLogin & {token?: string};

export class Accounts {
  private readonly accounts = new Map<number, Account>();
  private readonly cardVisits = new Map<string, number>();
  private lastCard = 1200;

  constructor(private readonly now: () => Date) {}

  add(account: Account): Account {
    this.accounts.set(account.customer.id, account);
    return account;
  }

  remove(customerId: number) {
    this.accounts.delete(customerId);
  }

  nextId(): number {
    return Math.max(1000, ...this.accounts.keys()) + 1;
  }

  find(customerId: number | undefined): Account | undefined {
    return customerId === undefined ? undefined : this.accounts.get(customerId);
  }

  findByEmail(email: string): Account | undefined {
    const wanted = email.trim().toLowerCase();
    return this.first(({customer}) => wanted !== '' && customer.email.toLowerCase() === wanted);
  }

  findByTelephone(telephone: string): Account | undefined {
    const wanted = localNumber(telephone);
    return this.first(({customer}) => Boolean(wanted) && localNumber(customer.telephone ?? '') === wanted);
  }

  private first(test: (account: Account) => boolean) {
    return [...this.accounts.values()].find(test);
  }

  /** The person behind `X-Customer-Token`. The account may be deleted while the shop takes its time to answer. */
  of(customer: Customer): Account {
    const account = this.find(customer.id);
    if (!account) {
      throw endedSession();
    }
    return account;
  }

  customer(id: number): Customer | undefined {
    return this.accounts.get(id)?.customer;
  }

  /** A customer opens the page that saves a card; the key names the visit. */
  startCard(customerId: number): string {
    const key = randomUUID();
    this.cardVisits.set(key, customerId);
    return key;
  }

  /** The page was filled in: the card joins the saved ones. False when the key is unknown or used up. */
  saveCard(key: string): boolean {
    const customerId = this.cardVisits.get(key);
    this.cardVisits.delete(key);
    const card = {number: '4111111111114242', expires: `${this.now().getFullYear() + 3}-12-31`};
    return customerId !== undefined && this.keepCard(customerId, card);
  }

  /** False when the account is gone. */
  keepCard(customerId: number, {number, expires}: {number: string; expires: string}): boolean {
    const account = this.find(customerId);
    account?.cards.push({
      id: ++this.lastCard,
      cc_mask: `${number.slice(0, 4)} **** **** ${number.slice(-4)}`,
      cc_exp_date: expires,
      is_default: account.cards.length === 0,
    });
    return account !== undefined;
  }
}
