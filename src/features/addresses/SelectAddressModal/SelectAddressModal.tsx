import {useState} from 'react';
import {useWindowDimensions} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {CustomerTypeEnum} from '@/constants/enums';
import type {CustomerAddress} from '@/models/customer';

import {AddressList} from './AddressList';
import type {AddressUse} from './offeredAddresses';
import {ReadSavedAddresses} from './ReadSavedAddresses';

interface SelectAddressModalProps extends AddressUse {
  showModal: boolean;
  /** Undefined: the sheet loads them itself. */
  addresses: readonly CustomerAddress[] | undefined;
  /** Selected initially. */
  selectedAddress?: CustomerAddress | null;
  onSelectedAddress: (address: CustomerAddress) => void;
  onCloseModal: () => void;
  /** Where goods are collected: called before the saved addresses open, above which a sheet of the caller would stay. */
  onLeave?: () => void;
  /** The environment fund pays its vouchers to persons only. */
  hasAFMVoucher?: boolean;
}

/** The sheet in which a saved address is chosen. The selection is kept while the sheet is closed. */
export function SelectAddressModal({
  showModal,
  addresses,
  selectedAddress,
  onSelectedAddress,
  onCloseModal,
  onLeave,
  hasAFMVoucher = false,
  ...use
}: SelectAddressModalProps) {
  const {height} = useWindowDimensions();
  const [given, setGiven] = useState(selectedAddress);
  const [picked, setPicked] = useState(selectedAddress);
  if (selectedAddress !== given) {
    setGiven(selectedAddress);
    setPicked(selectedAddress ?? picked);
  }

  const hasCompany = addresses?.some(({customer_type}) => customer_type === CustomerTypeEnum.legalEntity);
  const [tab, setTab] = useState<CustomerTypeEnum>();
  const firstTab = hasCompany && !hasAFMVoucher ? CustomerTypeEnum.legalEntity : CustomerTypeEnum.individual;

  return (
    <BottomModal visible={showModal} snapPoints={[height - 100]} onClose={onCloseModal}>
      {addresses ? (
        <AddressList
          addresses={addresses}
          use={use}
          billedType={tab ?? firstTab}
          onSelectType={setTab}
          hasCompanies={!hasAFMVoucher}
          picked={picked}
          onPick={setPicked}
          onCancel={onCloseModal}
          onLeave={onLeave}
          onConfirm={address => {
            onCloseModal();
            onSelectedAddress(address);
          }}
        />
      ) : (
        <ReadSavedAddresses />
      )}
    </BottomModal>
  );
}
