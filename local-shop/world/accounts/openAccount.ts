import {randomUUID} from 'node:crypto';

import type {Customer} from '../../../src/models/customer';
import {newAccount} from '../people/people';
import type {World} from '../World';

type Buyer = Pick<Customer, 'email' | 'telephone'> & {first_name?: string; last_name?: string};

/** Whoever orders or reserves without an account has one afterwards; an e-mail brings the link that sets its password. */
export function openAccount(
  {email, telephone, first_name = '', last_name = ''}: Buyer,
  {accounts, mailbox}: World,
): number {
  const known = accounts.findByEmail(email);
  if (known) {
    return known.customer.id;
  }
  const id = accounts.nextId();
  const customer = {id, email, telephone, first_name, last_name, is_telephone_validated: false};
  accounts.add(newAccount(customer, randomUUID()));
  if (email) {
    mailbox.send({kind: 'password', customerId: id});
  }
  return id;
}
