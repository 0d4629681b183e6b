import type {Customer} from '@/models/customer';

import {ApiService} from './ApiService';

/** Account check and sign-in of the reservation in a store. */
export class AuthService extends ApiService {
  checkEmailAddress(body: {email: string; source: 'reservation'}) {
    return this.apiClient.post('customer-management/customer/check-account', body);
  }

  loginUser(body: {email: string; password: string}) {
    return this.apiClient.post<{token: string; customer: Customer}>(
      '/customer-management/customer/login',
      body,
    );
  }
}
