import type {CustomerAddress} from '@/models/customer';

const NO_ZIP_CODE = '000000';

/** The form asks for none in Romania: another address in the same place has the same. */
export const sharedZipCode = ({city, region}: CustomerAddress, known: CustomerAddress | undefined): string =>
  (known?.city === city && known?.region === region && known?.zip_code) || NO_ZIP_CODE;
