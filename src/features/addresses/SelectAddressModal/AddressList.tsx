import {StyleSheet} from 'react-native';

import type {CustomerTypeEnum} from '@/constants/enums';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {AddAddressCard} from './AddAddressCard';
import {AddressPicker, type AddressPickerProps} from './AddressPicker';
import {CustomerTypeTabs} from './CustomerTypeTabs';
import {type AddressUse, offeredAddresses} from './offeredAddresses';

interface AddressListProps extends Omit<AddressPickerProps, 'tabs' | 'header' | 'renderTexts'> {
  use: AddressUse;
  billedType: CustomerTypeEnum;
  onSelectType: (type: CustomerTypeEnum) => void;
  hasCompanies: boolean;
  onLeave?: () => void;
}

/** The saved addresses that suit a use. */
export function AddressList({
  addresses,
  use,
  billedType,
  onSelectType,
  hasCompanies,
  onLeave,
  ...picker
}: AddressListProps) {
  const offered = offeredAddresses(addresses, use, billedType);
  return (
    <AddressPicker
      {...picker}
      addresses={offered}
      tabs={
        use.fromBilling &&
        !use.fromAbroad && (
          <CustomerTypeTabs selected={billedType} onSelect={onSelectType} hasCompanies={hasCompanies} />
        )
      }
      header={
        <>
          {offered.length === 0 && (
            <Text variant="body" style={styles.nothing}>
              {t('basket:checkout:noAddress')}
            </Text>
          )}
          {use.fromMyService && (
            <AddAddressCard
              onPress={() => {
                picker.onCancel();
                onLeave?.();
              }}
            />
          )}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({nothing: {marginBottom: DEFAULT_SIZE}});
