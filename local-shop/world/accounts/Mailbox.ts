import {randomUUID} from 'node:crypto';

import type {Accounts} from './Accounts';
import {refuse} from '../../core/refusals';

type ActionToken = {customerId: number; used?: boolean} & (
  {kind: 'deletion'} | {kind: 'email'; email: string} | {kind: 'password'}
);

const MAILS: Record<ActionToken['kind'], [subject: string, page: string]> = {
  email: ['Confirmă noua adresă de e-mail', '/cont/modificare-email'],
  deletion: ['Confirmă ștergerea contului', '/cont/confirmare-stergere-cont'],
  password: ['Resetarea parolei', '/cont/resetare-parola'],
};

interface SentMail {
  to: string;
  subject: string;
  /** Shop path that the mail links to. */
  link: string;
}

/** E-mails with links that confirm something. They aren't really sent: `/control` shows the latest. */
export class Mailbox {
  private readonly actionTokens = new Map<string, ActionToken>();
  /** Latest first. */
  readonly sent: SentMail[] = [];

  constructor(private readonly accounts: Accounts) {}

  /** Sends a link that confirms something: its last part is the token. */
  send(action: ActionToken, token: string = randomUUID()) {
    const [subject, page] = MAILS[action.kind];
    this.actionTokens.set(token, action);
    this.sent.unshift({
      to: this.accounts.customer(action.customerId)?.email ?? '',
      subject,
      link: `${page}/${token}`,
    });
  }

  /** An order waits for its payment: the link pays it, also when the customer has left the shop meanwhile. */
  askForPayment(to: string, orderNumber: string) {
    this.sent.unshift({
      to,
      subject: `Plătește comanda ${orderNumber}`,
      link: `/plateste-comanda/${orderNumber}`,
    });
  }

  /** The receiver of a gift card finds its code in the subject. */
  sendGiftCard(to: string, code: string) {
    this.sent.unshift({to, subject: `Ai primit un card cadou: ${code}`, link: '/cont/'});
  }

  /** Uses up a token of an e-mail; only one that was sent for this purpose fits. */
  use<Kind extends ActionToken['kind']>(token: string, ...kinds: Kind[]) {
    const action = this.actionTokens.get(token);
    const isMeant = (found: ActionToken): found is Extract<ActionToken, {kind: Kind}> =>
      (kinds as string[]).includes(found.kind);
    if (!action || action.used || !isMeant(action) || !this.accounts.find(action.customerId)) {
      throw refuse(400, 'Linkul a expirat sau a fost deja folosit.');
    }
    action.used = true;
    return action;
  }
}
