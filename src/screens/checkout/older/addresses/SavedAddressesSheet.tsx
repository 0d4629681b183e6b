import {useState} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import {useSelector} from 'react-redux';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {CustomerTypeEnum} from '@/constants/enums';
import {AddressPicker} from '@/features/addresses/SelectAddressModal/AddressPicker';
import {CustomerTypeTabs} from '@/features/addresses/SelectAddressModal/CustomerTypeTabs';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {getAddressesState} from '@/state/selectors';
import {Text} from '@/theme/Text';
import {isSameAddress} from '@/utils/cart';

import {VMAddressPreview} from './VMAddressPreview';

interface SavedAddressesProps {
  /** Shows persons and companies in two tabs. */
  byCustomerType?: boolean;
  /** Preselected, if it is a saved one. */
  selectedAddress: CustomerAddress | undefined;
  onSelect: (address: CustomerAddress) => void;
  onClose: () => void;
}

interface SavedAddressesSheetProps extends SavedAddressesProps {
  isOpen: boolean;
  name: string;
}

/** The sheet in which one of the customer's addresses is picked. It is reset each time it opens. */
export function SavedAddressesSheet({isOpen, name, ...addresses}: SavedAddressesSheetProps) {
  const {height} = useWindowDimensions();
  return (
    <BottomModal name={name} visible={isOpen} snapPoints={[height - 100]} onClose={addresses.onClose}>
      <SavedAddresses {...addresses} />
    </BottomModal>
  );
}

function SavedAddresses({byCustomerType = false, selectedAddress, onSelect, onClose}: SavedAddressesProps) {
  const addresses = useSelector(getAddressesState);
  const [type, setType] = useState(CustomerTypeEnum.individual);
  const [picked, setPicked] = useState(() =>
    addresses.find(address => selectedAddress && isSameAddress(address, selectedAddress)),
  );
  const shown = byCustomerType ? addresses.filter(({customer_type}) => customer_type === type) : addresses;
  return (
    <AddressPicker
      addresses={shown}
      picked={picked}
      onPick={setPicked}
      onCancel={onClose}
      onConfirm={address => {
        onClose();
        onSelect({...address, saveAddress: false});
      }}
      tabs={byCustomerType && <CustomerTypeTabs selected={type} onSelect={setType} />}
      header={
        shown.length === 0 ? (
          <Text variant="lead" style={styles.nothing}>
            {t('myAccount:myAddresses:emptyAddressesSaved')}
          </Text>
        ) : undefined
      }
      renderTexts={address => <VMAddressPreview address={address} />}
    />
  );
}

const styles = StyleSheet.create({nothing: {textAlign: 'center'}});
