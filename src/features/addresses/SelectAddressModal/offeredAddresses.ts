import {CustomerTypeEnum} from '@/constants/enums';
import {isRomanian} from '@/features/checkout/delivery/cartAddress';
import type {CustomerAddress} from '@/models/customer';

export interface AddressUse {
  /** For the invoice. */
  fromBilling?: boolean;
  /** For a delivery abroad, or its invoice. */
  fromAbroad?: boolean;
  /** For goods that are collected from the customer. */
  fromMyService?: boolean;
}

/** The saved addresses that suit a use. Only an invoice in Romania can be a company's. */
export const offeredAddresses = (
  addresses: readonly CustomerAddress[],
  {fromBilling, fromAbroad, fromMyService}: AddressUse,
  billedType: CustomerTypeEnum,
) =>
  addresses.filter(address => {
    const hasTabs = fromBilling && !fromAbroad;
    if (address.customer_type !== (hasTabs ? billedType : CustomerTypeEnum.individual)) {
      return false;
    }
    const isAnywhere = fromMyService || (fromBilling && fromAbroad);
    return isAnywhere || isRomanian(address) !== Boolean(fromAbroad);
  });
