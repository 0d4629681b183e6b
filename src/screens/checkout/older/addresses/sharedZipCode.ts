import {NO_ZIP_CODE} from '@/features/checkout/checkoutPosts';
import type {CustomerAddress} from '@/models/customer';

/** The form has no zip code field for Romania, so the one of a known address in the same place is reused. */
export const sharedZipCode = ({city, region}: CustomerAddress, known: CustomerAddress | undefined): string =>
  (known?.city === city && known?.region === region && known?.zip_code) || NO_ZIP_CODE;
