import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {Subject} from '@/components/Touchable/Subject';
import {INDIVIDUAL_CUSTOMER_TYPE} from '@/constants/constants';
import {cartHasFundVoucher} from '@/features/cart/model/cartContents';
import {hasPlace} from '@/features/checkout/delivery/cartAddress';
import {isStaff} from '@/features/session/staff';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {getAuthInfoState, getCartInfoState, getCartSelection, getKnownAddresses} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {AddressFormSheet} from '../AddressForm/AddressFormSheet';
import {ExtraTaxesForDelivery} from '../ExtraTaxesForDelivery';
import {SelectAddressModal} from '../SelectAddressModal/SelectAddressModal';
import {useShippingTax} from '../useShippingTax';
import {AddressPreviewContent} from './AddressPreviewContent';
import {CartShippingServices} from './CartShippingServices';
import {OptionButtons} from './OptionButtons';
import {AddressPreviewTestIds} from './testIds';

interface AddressPreviewProps {
  currentSelectedAddress: CustomerAddress | null | undefined;
  /** Called with each address that is picked, added or edited. */
  onSelectedAddress?: (address: CustomerAddress) => void;
  /** The address of the invoice. */
  fromBilling?: boolean;
  /** For deliveries abroad; with `fromBilling`, for their invoices. */
  fromAbroad?: boolean;
  /** Read-only, for the order summary. */
  fromSummary?: boolean;
  withEdit?: boolean;
  withDivider?: boolean;
  withOptionButtons?: boolean;
  /** Replace the saved addresses in the picker. */
  customAddresses?: CustomerAddress[];
  /** Codes of the counties to which new addresses are limited. */
  filterRegions?: string[];
}

/** Guests have none. */
const noAddresses: CustomerAddress[] = [];

/** A selected address, with buttons to edit it, pick a saved one or add a new one. */
export function AddressPreview({
  currentSelectedAddress,
  onSelectedAddress,
  fromBilling = false,
  fromAbroad = false,
  fromSummary = false,
  withEdit = true,
  withDivider = true,
  withOptionButtons = true,
  customAddresses,
  filterRegions,
}: AddressPreviewProps) {
  const {cart} = useSelector(getCartInfoState);
  const {addressLoading} = useSelector(getCartSelection).deliveryMethod;
  const customer = useSelector(getAuthInfoState)?.customer;
  const knownAddresses = useSelector(getKnownAddresses);
  const savedAddresses = customer ? knownAddresses : noAddresses;
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [isFormOpen, setIsFormOpen] = useState(false);
  /** The address being edited; undefined for a new one. */
  const [editedAddress, setEditedAddress] = useState<CustomerAddress>();

  const [given, setGiven] = useState(currentSelectedAddress);
  const [address, setAddress] = useState(hasPlace(currentSelectedAddress) ? currentSelectedAddress : null);
  if (currentSelectedAddress !== given) {
    setGiven(currentSelectedAddress);
    // An empty record is ignored; null or undefined removes the address.
    if (!currentSelectedAddress || hasPlace(currentSelectedAddress)) {
      setAddress(currentSelectedAddress ?? null);
    }
  }
  const tax = useShippingTax(fromBilling || fromAbroad ? undefined : address);

  const openForm = (edited?: CustomerAddress) => {
    setEditedAddress(edited);
    setIsFormOpen(true);
  };

  const confirm = (confirmed: CustomerAddress) => {
    setAddress(confirmed);
    onSelectedAddress?.(confirmed);
  };

  const services = cart?.shipping_services ?? [];
  const use = {fromBilling, fromAbroad};
  const hasSaved =
    !savedAddresses || savedAddresses.some(({customer_type}) => customer_type === INDIVIDUAL_CUSTOMER_TYPE);

  return (
    <View>
      {withDivider && <Divider />}
      {address?.street ? (
        <>
          <AddressPreviewContent
            selectedAddress={address}
            fromBilling={fromBilling}
            onEditAddress={
              withEdit && !fromSummary && !isStaff(customer) ? () => openForm(address) : undefined
            }
          />
          {!fromBilling && !fromSummary && services.length > 0 && (
            <CartShippingServices services={services} />
          )}
        </>
      ) : (
        <Text variant="body" testID={AddressPreviewTestIds.NoAddress} style={styles.nothing}>
          {fromBilling
            ? t('basket:checkout:noBillingAddressSelected')
            : t('basket:checkout:noAddressSelected')}
        </Text>
      )}
      {tax !== undefined && (
        <View style={styles.tax}>
          <ExtraTaxesForDelivery taxes={tax} />
        </View>
      )}
      {withOptionButtons && !fromSummary && (
        <>
          <Divider />
          <Subject value={fromBilling ? 'facturare' : 'livrare'}>
            <OptionButtons
              onOpenSaved={address || hasSaved ? () => setIsPickerOpen(true) : undefined}
              onAdd={() => openForm()}
            />
          </Subject>
        </>
      )}
      {addressLoading && !fromBilling && (
        <SpinnerLayer testID="AddressPreview/Loading" style={styles.layer} />
      )}
      <AddressFormSheet
        {...use}
        title={
          fromBilling
            ? t('basket:checkout:billingAddressFormTitle')
            : t('basket:checkout:deliveryAddressFormTitle')
        }
        isOpen={isFormOpen}
        onClose={() => setIsFormOpen(false)}
        selectedAddress={editedAddress}
        filterRegions={filterRegions}
        onConfirm={confirm}
      />
      <SelectAddressModal
        {...use}
        showModal={isPickerOpen}
        onCloseModal={() => setIsPickerOpen(false)}
        addresses={customAddresses ?? savedAddresses}
        selectedAddress={address}
        onSelectedAddress={confirm}
        hasAFMVoucher={cartHasFundVoucher(cart)}
      />
    </View>
  );
}

function Divider() {
  const {roles} = useTheme();
  return <View style={[styles.divider, {backgroundColor: roles.divider}]} />;
}

const styles = StyleSheet.create({
  divider: {height: 1},
  tax: {padding: SMALL_SIZE, paddingTop: 0},
  nothing: {padding: DEFAULT_SIZE, textAlign: 'center'},
  layer: {borderRadius: 15},
});
