import type {CarrierOffer, CartVoucher, WishlistPage} from '@/models/cart';
import type {
  CompanyVatInfo,
  Customer,
  CustomerAddress,
  CustomerDeviceLogin,
  DeviceLoginsPage,
  NewsletterChoice,
} from '@/models/customer';

import {listedProduct} from './catalogue';
import {anything, flag, id, listOf, number, optional, recordOf, text, withDefault} from './forms';
import {pageMeta} from './pages';

const customer = recordOf<Customer>({
  email: text,
  first_name: text,
  last_name: text,
  telephone: optional(text),
  is_telephone_validated: optional(flag),
  mfa_sms: optional(flag),
  store_id: optional(number),
  guids: optional(listOf(recordOf({guid: id, is_main: flag}))),
  has_promo: optional(listOf(anything)),
});

const addressMembers = {
  customer_type: optional(number),
  telephone: optional(text),
  same_as_shipping: optional(flag),
  same_day: optional(flag),
  delivery_method_options: optional(anything<CarrierOffer>),
};
export const address = recordOf<CustomerAddress>(addressMembers);
/** The customer's own are changed and deleted by their id. */
const ownAddress = recordOf<CustomerAddress>({id, ...addressMembers});

const subscriptions = listOf(recordOf<NewsletterChoice>({id, name: text, subscribed: flag}));

const voucher = recordOf<CartVoucher>({
  code: id,
  title: text,
  expiration_date: text,
  discount_type: optional(number),
  is_generic: optional(flag),
});

/** The change has been made, whatever the response's content is. */
const changed = withDefault(
  recordOf<{status?: string; messages?: string[]}>({messages: optional(listOf(text))}),
  {},
);

export const customerAnswers = {
  'GET customer-management/customer': recordOf<{customer?: Customer}>({customer: optional(customer)}),
  'GET customer-management/address': recordOf<{addresses: CustomerAddress[]}>({
    addresses: listOf(ownAddress),
  }),
  'GET customer-management/customerByPhone/*': recordOf<{addresses?: CustomerAddress[]}>({
    addresses: optional(listOf(address)),
  }),
  'GET customer-management/customer/validate-company-vat/*': recordOf<{data?: CompanyVatInfo}>({
    data: optional(
      recordOf({
        is_valid: flag,
        company_fiscal_code: optional(text),
        company: optional(text),
        company_reg_no: optional(text),
        street: optional(text),
        region: optional(text),
        city: optional(text),
      }),
    ),
  }),
  'GET customer-management/customer_newsletters': recordOf<{
    customer_campaigns: NewsletterChoice[];
    customer_newsletters: NewsletterChoice[];
  }>({customer_campaigns: subscriptions, customer_newsletters: subscriptions}),
  'GET customer-management/customer/device-logins': recordOf<DeviceLoginsPage>({
    data: recordOf({
      customer_device_logins: listOf(
        recordOf<CustomerDeviceLogin>({id, is_current: optional(flag), client_type: text, ip: text}),
      ),
      metadata: pageMeta,
    }),
  }),
  'DELETE customer-management/customer/device-logins/*': changed,
  'PUT customer-management/customer': changed,
  'PATCH customer-management/customer/action-tokens/*': changed,
  'POST customer-management/newsletter': changed,
  'GET customer-management/coupons': recordOf<{coupons: CartVoucher[]}>({coupons: listOf(voucher)}),
  'GET checkout/wishlist': recordOf<WishlistPage>({
    products: listOf(listedProduct),
    metadata: value => ({total_pages: 1, total_items: 0, ...optional(recordOf({}))(value)}),
  }),
  'GET checkout/wishlist/all': recordOf<{skus: string[]}>({skus: listOf<string>(id)}),
};
