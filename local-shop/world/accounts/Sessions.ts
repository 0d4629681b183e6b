import {createHash} from 'node:crypto';

import type {Accounts} from './Accounts';
import type {Customer, CustomerDeviceLogin} from '../../../src/models/customer';

type Device = Omit<CustomerDeviceLogin, 'id' | 'last_login'>;

/** Who is signed in, and on which devices. */
export class Sessions {
  private readonly signedOut = new Set<string>();
  private endedAt = 0;
  private lastSession = 0;

  constructor(
    private readonly accounts: Accounts,
    private readonly now: () => Date,
  ) {}

  /**
   * A token says by itself whom it belongs to and since when, so that people stay signed in when the shop starts anew.
   */
  signIn(customerId: number, device: Device): string {
    const since = Math.max(this.now().getTime(), this.endedAt + 1);
    const session = `${customerId}.${since}.${++this.lastSession}`;
    const token = `${session}.${seal(session)}`;
    this.noteDevice(token, device);
    return token;
  }

  /** The account's list knows this device, also when the sign-in was before the shop's start. */
  noteDevice(token: string, device: Device) {
    const [customerId, since, count] = token.split('.').map(Number);
    const devices = this.accounts.find(customerId)?.devices;
    if (devices?.every(known => known.token !== token)) {
      devices.unshift({...device, id: since + count, last_login: new Date(since).toISOString(), token});
    }
  }

  customer(token: string): Customer | undefined {
    const [customerId, since, count, signature] = token.split('.');
    const isGenuine = signature === seal(`${customerId}.${since}.${count}`);
    const isOpen = Number(since) > this.endedAt && !this.signedOut.has(token);
    return isGenuine && isOpen ? this.accounts.customer(Number(customerId)) : undefined;
  }

  signOut(token: string) {
    this.signedOut.add(token);
  }

  /** Every token that is in use now stops being valid. */
  endAll() {
    this.endedAt = this.now().getTime();
  }
}

const seal = (session: string) =>
  createHash('sha256').update(`local shop ${session}`).digest('hex').slice(0, 24);
