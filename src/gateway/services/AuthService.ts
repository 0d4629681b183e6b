import type {Customer} from '@/models/customer';

import {ApiService} from './ApiService';

/** Tells whether somebody has an account, and signs in. */
export class AuthService extends ApiService {
  /** `timeout` in ms; by default none. */
  checkEmailAddress(
    body: {email: string; source: 'checkout' | 'reservation'; telephone?: string},
    timeout?: number,
  ) {
    return this.apiClient.post('customer-management/customer/check-account', body, {timeout});
  }

  loginUser(body: {email: string; password: string}) {
    return this.apiClient.post<{token: string; customer: Customer}>(
      '/customer-management/customer/login',
      body,
    );
  }
}
