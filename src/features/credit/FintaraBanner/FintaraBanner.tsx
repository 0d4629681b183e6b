import {lazy, type ReactNode, Suspense} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {useSelector} from 'react-redux';

import type {Num} from '@/models/common';
import {getAuthInfoState} from '@/state/selectors';

export interface FintaraBannerProps {
  /** The amount to finance. Without it the form has a field for it. */
  productPrice?: Num;
  /** On a product page the title contains the monthly instalment. */
  fromPDP?: boolean;
  /** Shown at the top of the sheet, such as the product to finance. */
  customContent?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

// Loaded lazily: home uses the banner too, and most customers have no such promotion.
const CustomerBanner = lazy(async () => ({default: (await import('./CustomerBanner')).CustomerBanner}));

/** Offers an interest-free credit to customers with a promotion. */
export function FintaraBanner(props: FintaraBannerProps) {
  const customer = useSelector(getAuthInfoState)?.customer;
  return customer?.has_promo?.length ? (
    <Suspense>
      {/* The key resets the form when another customer signs in. */}
      <CustomerBanner key={customer.id} customer={customer} {...props} />
    </Suspense>
  ) : null;
}
