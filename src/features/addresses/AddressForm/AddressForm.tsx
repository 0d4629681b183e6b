import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {isRomanian} from '@/features/checkout/delivery/cartAddress';
import {t} from '@/i18n';
import type {Country} from '@/models/content';

import {useCountries} from '../useCountries';
import {AbroadAddressInputs} from './AbroadAddressInputs';
import {AddressField} from './AddressField';
import {AddressFormFrame} from './AddressFormFrame';
import {AddressTicks} from './AddressTicks';
import {CompanyFields} from './CompanyFields';
import {CustomerTypeChoice} from './CustomerTypeChoice';
import {DomesticPlaceFields} from './DomesticPlaceFields';
import {PersonFields} from './PersonFields';
import {type AddressFormOptions, useAddressForm} from './useAddressForm';

export interface AddressFormProps extends AddressFormOptions {
  title?: string;
}

/** Adds an address, or changes one: a person's or a company's, in Romania or abroad. */
export function AddressForm(options: AddressFormProps) {
  const {selectedAddress, fromBilling, onConfirm} = options;
  // An address abroad keeps its country also while the shop doesn't deliver there.
  const fromAbroad = options.fromAbroad || !isRomanian(selectedAddress);
  const props = {...options, fromAbroad};
  const {countries, hasFailed, reload} = useCountries({isEnabled: fromAbroad});
  // Without a list of countries the form still works for Romania.
  const isForDeliveryAbroad = fromAbroad && onConfirm && !fromBilling;
  if (hasFailed && isForDeliveryAbroad) {
    return <LoadFailure onRetry={reload} />;
  }
  return countries ? (
    <OpenAddressForm {...props} countries={countries} />
  ) : (
    <View style={styles.loader}>
      <LottieAnimation />
    </View>
  );
}

function OpenAddressForm({title, countries, ...options}: AddressFormProps & {countries: Country[]}) {
  const state = useAddressForm(options, countries);
  const {isNew, isCompany, isDomestic, hasAbroadFields, status} = state;
  const hasPlainPhone = !state.fromBilling && !hasAbroadFields && (!state.fromAbroad || !state.isInCheckout);

  return (
    <AddressFormFrame
      control={state.form.control}
      title={title}
      isNew={isNew}
      buttons={
        <VMBottomActionAreaWithLoader
          isFlat
          secondaryButton={t('misc:cancel')}
          onPressSecondaryButton={options.onCloseModal}
          primaryButton={isNew ? t('misc:add') : t('misc:modify')}
          primaryButtonAccessibilityLabel="AddressForm/Save"
          isPrimaryButtonDisabled={status !== 'open'}
          loading={status === 'saving'}
          onPressPrimaryButton={state.submit}
        />
      }
    >
      <CustomerTypeChoice state={state} />
      <PersonFields state={state} />
      {isCompany && <CompanyFields state={state} />}
      {hasAbroadFields && <AbroadAddressInputs state={state} />}
      {hasPlainPhone && <AddressField state={state} name="telephone" next="street" />}
      {isDomestic && <DomesticPlaceFields state={state} />}
      <AddressTicks state={state} />
    </AddressFormFrame>
  );
}

const styles = StyleSheet.create({
  loader: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
