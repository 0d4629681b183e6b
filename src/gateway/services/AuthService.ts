/*
 * Both requests go through the shared client. Their paths also stand in the sensor-protected list
 * of `requestHeaders.ts`, so a path changed here must be changed there too.
 */
import type {Customer} from '@/models/customer';

import {LONGEST_SILENCE} from '../orvikAxiosInstance';
import {ApiService} from './ApiService';

/** Tells whether somebody has an account, and signs in. */
export class AuthService extends ApiService {
  checkEmailAddress(body: {email: string; source: 'checkout' | 'reservation'; telephone?: string}) {
    return this.apiClient.post('customer-management/customer/check-account', body, {
      timeout: LONGEST_SILENCE,
    });
  }

  /**
   * Only returns the token; storing it is left to the caller.
   */
  loginUser(body: {email: string; password: string}) {
    return this.apiClient.post<{token: string; customer: Customer}>(
      '/customer-management/customer/login',
      body,
    );
  }
}
