/*
 * Adds or removes a cart voucher under one path.
 */
import {ApiService} from './ApiService';

type Voucher = {coupon: string};

export class VouchersService extends ApiService {
  /**
   * axios takes no separate body for DELETE, so the voucher travels in `options.data`.
   */
  deleteVoucher(options: {data: Voucher}) {
    return this.apiClient.delete('checkout/cart/coupon', options);
  }

  addVoucher(body: Voucher) {
    return this.apiClient.post('checkout/cart/coupon', body);
  }
}
