/*
 * Lists the devices on which a customer signed in, page by page, and removes single ones. The
 * listing notes the device of the current request first, so that it is known even if its sign-in
 * left no entry. Removing an entry also ends the session that belongs to it.
 */
import type {FastifyInstance} from 'fastify';

import {header, queryCount, requireCustomer} from '../../core/requests';
import type {World} from '../../world/World';
import {pageOf} from '../pageOf';
import {describeDevice} from './signIn';

export function registerDevices(app: FastifyInstance, {accounts, sessions}: World) {
  app.get('/customer-management/customer/device-logins', async request => {
    const {devices} = accounts.of(requireCustomer(request));
    const token = header(request, 'x-customer-token')!;
    // Must come before the page is cut, or a device noted just now would be absent from `devices`.
    sessions.noteDevice(token, describeDevice(request));
    const {items, current_page, total_pages} = pageOf(
      request,
      devices,
      queryCount(request, 'items_per_page', 10, 1),
    );
    // The token is taken out of each entry and only compared, so the answer doesn't carry the
    // tokens of other sessions.
    return {
      data: {
        customer_device_logins: items.map(({token: ownToken, ...device}) => ({
          ...device,
          is_current: ownToken === token,
        })),
        metadata: {current_page, total_pages},
      },
    };
  });

  app.delete<{Params: {id: string}}>('/customer-management/customer/device-logins/:id', async request => {
    const {devices} = accounts.of(requireCustomer(request));
    const index = devices.findIndex(({id}) => String(id) === request.params.id);
    if (index < 0) {
      // An unknown id is reported in the body of an ordinary answer, not as a refusal.
      return {status: 'error'};
    }
    const [{token}] = devices.splice(index, 1);
    // An entry may have no token, and then there is no session to end.
    if (token) {
      sessions.signOut(token);
    }
    return {status: 'success'};
  });
}
