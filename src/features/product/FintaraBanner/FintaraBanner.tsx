import {lazy, type ReactNode, Suspense} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {useSelector} from 'react-redux';

import type {Num} from '@/models/common';
import {getAuthInfoState} from '@/state/selectors';

export interface FintaraBannerProps {
  /** The amount to finance. Without one the customer is asked for it. */
  productPrice?: Num;
  /** On a product's page the title tells the monthly instalment. */
  fromPDP?: boolean;
  /** What the credit is for, at the top of the sheet. */
  customContent?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

// The home screen has the banner too, and most shoppers never see it.
const CustomerBanner = lazy(async () => ({default: (await import('./CustomerBanner')).CustomerBanner}));

/** Offers a credit without interest to the customers whom the provider has chosen. */
export function FintaraBanner(props: FintaraBannerProps) {
  const customer = useSelector(getAuthInfoState)?.customer;
  return customer?.has_promo?.length ? (
    <Suspense>
      {/* Another customer gets a new form: nobody sees what was typed by the one before. */}
      <CustomerBanner key={customer.id} customer={customer} {...props} />
    </Suspense>
  ) : null;
}
