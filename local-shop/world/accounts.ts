import {createHash, randomUUID} from 'node:crypto';
import type {CartVoucher} from '../../src/models/cart';
import type {
  Customer,
  CustomerAddress,
  CustomerDeviceLogin,
  NewsletterChoice,
} from '../../src/models/customer';
import type {SavedPaymentCard} from '../../src/models/payments';
import {refuse} from '../core/refusals';
import {localNumber} from '../core/telephone';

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

interface CodeRequest {
  telephone: string;
  sentAt: number;
  /** Set when the code is the second step of a sign-in. */
  signsIn?: number;
}

export type ActionToken = {customerId: number; used?: boolean} & (
  {kind: 'deletion'} | {kind: 'email'; email: string} | {kind: 'password'}
);

const MAILS: Record<ActionToken['kind'], [subject: string, page: string]> = {
  email: ['Confirmă noua adresă de e-mail', '/cont/modificare-email'],
  deletion: ['Confirmă ștergerea contului', '/cont/confirmare-stergere-cont'],
  password: ['Resetarea parolei', '/cont/resetare-parola'],
};

export interface SentMail {
  to: string;
  subject: string;
  /** Shop path that the mail links to. */
  link: string;
}

/** Nobody receives a text message from this shop: this code always fits. */
export const SMS_CODE = '123456';
const CODE_LASTS_MILLISECONDS = 300_000;

export class Accounts {
  private readonly accounts = new Map<number, Account>();
  private readonly codes = new Map<string, CodeRequest>();
  private readonly signedOut = new Set<string>();
  private readonly actionTokens = new Map<string, ActionToken>();
  /** E-mails that the shop would have sent, latest first. */
  readonly outbox: SentMail[] = [];
  private sessionsEndedAt = 0;
  private readonly cardVisits = new Map<string, number>();
  private lastCode = 9000;
  private lastCard = 1200;
  private lastSession = 0;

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
    return this.first(({customer}) => customer.email.toLowerCase() === email.trim().toLowerCase());
  }

  findByTelephone(telephone: string): Account | undefined {
    const wanted = localNumber(telephone);
    return this.first(({customer}) => Boolean(wanted) && localNumber(customer.telephone ?? '') === wanted);
  }

  private first(test: (account: Account) => boolean) {
    return [...this.accounts.values()].find(test);
  }

  /** The person behind `X-Customer-Token`. */
  of(customer: Customer): Account {
    return this.accounts.get(customer.id)!;
  }

  customer(id: number): Customer | undefined {
    return this.accounts.get(id)?.customer;
  }

  /**
   * A token says by itself whom it belongs to and since when, so that people stay signed in when the shop starts anew.
   */
  signIn(customerId: number, device: Omit<CustomerDeviceLogin, 'id' | 'last_login'>): string {
    const since = Math.max(this.now().getTime(), this.sessionsEndedAt + 1);
    const session = `${customerId}.${since}.${++this.lastSession}`;
    const token = `${session}.${seal(session)}`;
    this.accounts.get(customerId)?.devices.unshift({
      ...device,
      id: since + this.lastSession,
      last_login: this.now().toISOString(),
      token,
    });
    return token;
  }

  customerByToken(token: string): Customer | undefined {
    const [customerId, since, count, signature] = token.split('.');
    const isGenuine = signature === seal(`${customerId}.${since}.${count}`);
    const isOpen = Number(since) > this.sessionsEndedAt && !this.signedOut.has(token);
    return isGenuine && isOpen ? this.customer(Number(customerId)) : undefined;
  }

  signOut(token: string) {
    this.signedOut.add(token);
  }

  /** Every token that is in use now stops being valid. */
  endSessions() {
    this.sessionsEndedAt = this.now().getTime();
  }

  sendCode(telephone: string, signsIn?: number): string {
    const id = String(++this.lastCode);
    this.codes.set(id, {telephone, signsIn, sentAt: this.now().getTime()});
    return id;
  }

  /** A customer opens the page that saves a card; the key names the visit. */
  startCard(customerId: number): string {
    const key = randomUUID();
    this.cardVisits.set(key, customerId);
    return key;
  }

  /** The page was filled in: the card joins the saved ones. False when the key is unknown or used up. */
  saveCard(key: string): boolean {
    const account = this.find(this.cardVisits.get(key));
    this.cardVisits.delete(key);
    account?.cards.push({
      id: ++this.lastCard,
      cc_mask: `4111 **** **** ${this.lastCard}`,
      cc_exp_date: `${this.now().getFullYear() + 3}-12-31`,
      is_default: account.cards.length === 0,
    });
    return account !== undefined;
  }

  /** Sends a link that confirms something: its last part is the token. */
  sendActionToken(action: ActionToken, token: string = randomUUID()) {
    const [subject, page] = MAILS[action.kind];
    this.actionTokens.set(token, action);
    this.outbox.unshift({
      to: this.customer(action.customerId)?.email ?? '',
      subject,
      link: `${page}/${token}`,
    });
  }

  /** Uses up a token of an e-mail; only one that was sent for this purpose fits. */
  useActionToken<Kind extends ActionToken['kind']>(token: string, ...kinds: Kind[]) {
    const action = this.actionTokens.get(token);
    const isMeant = (found: ActionToken): found is Extract<ActionToken, {kind: Kind}> =>
      (kinds as string[]).includes(found.kind);
    if (!action || action.used || !isMeant(action) || !this.accounts.has(action.customerId)) {
      throw refuse(400, 'Linkul a expirat sau a fost deja folosit.');
    }
    action.used = true;
    return action;
  }

  /** Uses up a code request, or says why it can't. */
  checkCode(id: string, code: string): CodeRequest {
    const request = this.codes.get(id);
    if (!request || this.now().getTime() - request.sentAt > CODE_LASTS_MILLISECONDS) {
      throw refuse(400, 'Codul a expirat. Te rugăm să ceri un cod nou.');
    }
    if (code.trim() !== SMS_CODE) {
      throw refuse(
        400,
        'Codul introdus nu este corect. Nu ai primit SMS-ul? <a href="/contact/">Contactează-ne</a>.',
      );
    }
    this.codes.delete(id);
    return request;
  }
}

const seal = (session: string) =>
  createHash('sha256').update(`local shop ${session}`).digest('hex').slice(0, 24);
