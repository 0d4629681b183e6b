import {AddressPreviewTestIds} from '@/features/addresses/AddressPreview/testIds';
import {fullName, ownerText, placeText} from '@/features/addresses/addressTexts';
import type {CustomerAddress} from '@/models/customer';
import {Text} from '@/theme/Text';

interface VMAddressPreviewProps {
  address: CustomerAddress | undefined;
  /** Shown while there is no address. */
  placeholder?: string;
}

/** The name, phone number and place of an address. */
export function VMAddressPreview({address, placeholder}: VMAddressPreviewProps) {
  if (!address) {
    return placeholder ? (
      <Text variant="body" testID={AddressPreviewTestIds.NoAddress}>
        {placeholder}
      </Text>
    ) : null;
  }
  return (
    <>
      <Text variant="label" testID={AddressPreviewTestIds.CustomerType}>
        {ownerText(address)}
      </Text>
      <Text variant="body" testID={AddressPreviewTestIds.FullAddress}>
        {[fullName(address), address.telephone].filter(Boolean).join(' - ')}
        {'\n'}
        {placeText({...address, country_code: undefined})}
      </Text>
    </>
  );
}
