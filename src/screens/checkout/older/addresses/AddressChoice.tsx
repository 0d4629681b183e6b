import {useState} from 'react';
import {useSelector} from 'react-redux';

import {OptionButtons} from '@/features/addresses/AddressPreview/OptionButtons';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {ModalNames} from '@/navigation/sheetNames';
import {getAddressesState, getAuthInfoState} from '@/state/selectors';

import {SavedAddressesSheet} from './SavedAddressesSheet';
import {VMAddressFormPopUp} from './VMAddressFormPopUp';
import {VMAddressPreview} from './VMAddressPreview';
import {VMCartAddressView} from './VMCartAddressView';

interface AddressChoiceProps {
  /** What the address is for. */
  use: 'billing' | 'delivery';
  selectedAddress: CustomerAddress | undefined;
  onSelect: (address: CustomerAddress) => void;
  canEdit?: boolean;
  /** Opens the form for a new address at once. */
  opensForm?: boolean;
}

const texts = {
  billing: {
    title: t('basket:checkout:billingAddressFormTitle'),
    placeholder: t('basket:checkout:noBillingAddressSelected'),
  },
  delivery: {
    title: t('basket:checkout:deliveryAddressFormTitle'),
    placeholder: t('basket:checkout:noAddressSelected'),
  },
};

/** The selected address, with buttons to edit it, pick a saved one or add a new one. */
export function AddressChoice({
  use,
  selectedAddress,
  onSelect,
  canEdit = true,
  opensForm = false,
}: AddressChoiceProps) {
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  const hasSaved = useSelector(getAddressesState).length > 0;
  const [openSheet, setOpenSheet] = useState(opensForm ? 'form' : undefined);
  const [isEditing, setIsEditing] = useState(false);
  const isDelivery = use === 'delivery';
  const close = () => setOpenSheet(undefined);
  const openForm = (options: {isEditing: boolean}) => {
    setIsEditing(options.isEditing);
    setOpenSheet('form');
  };

  return (
    <>
      <VMCartAddressView
        onEditPress={selectedAddress && canEdit ? () => openForm({isEditing: true}) : undefined}
        deliveryAddress={isDelivery ? selectedAddress : undefined}
        buttons={
          <OptionButtons
            onOpenSaved={isSignedIn && hasSaved ? () => setOpenSheet('saved') : undefined}
            onAdd={() => openForm({isEditing: false})}
          />
        }
      >
        <VMAddressPreview address={selectedAddress} placeholder={texts[use].placeholder} />
      </VMCartAddressView>
      <VMAddressFormPopUp
        isOpen={openSheet === 'form'}
        isEditing={isEditing}
        title={texts[use].title}
        showShippingTaxes={isDelivery}
        selectedAddress={selectedAddress}
        onConfirm={onSelect}
        onClose={close}
      />
      <SavedAddressesSheet
        byCustomerType={!isDelivery}
        name={isDelivery ? ModalNames.AdressesSheetContent : ModalNames.BillingAddressesSheetContent}
        isOpen={openSheet === 'saved'}
        selectedAddress={selectedAddress}
        onSelect={onSelect}
        onClose={close}
      />
    </>
  );
}
