import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card/Card';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {t} from '@/i18n';
import type {Country} from '@/models/content';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {useCountries} from '../useCountries';
import {AbroadAddressInputs} from './AbroadAddressInputs';
import {AddressField} from './AddressField';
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
export function AddressForm(props: AddressFormProps) {
  const {fromAbroad = false, fromBilling, onConfirm} = props;
  const {countries, hasFailed, reload} = useCountries(fromAbroad);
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
  const ownTitle = isNew
    ? t('myAccount:myAddresses:addAddressTitle')
    : t('myAccount:myAddresses:editAddressTitle');

  return (
    <View style={styles.form}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {title ?? ownTitle}
      </Text>
      <VMKeyboardScrollView
        enableOnAndroid
        extraScrollHeight={70}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Card containerStyle={styles.card}>
          <CustomerTypeChoice state={state} />
          <PersonFields state={state} />
          {isCompany && <CompanyFields state={state} />}
          {hasAbroadFields && <AbroadAddressInputs state={state} />}
          {hasPlainPhone && <AddressField state={state} name="telephone" next="street" />}
          {isDomestic && <DomesticPlaceFields state={state} />}
          <AddressTicks state={state} />
        </Card>
      </VMKeyboardScrollView>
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
    </View>
  );
}

const styles = StyleSheet.create({
  loader: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  form: {flex: 1},
  title: {marginHorizontal: MEDIUM_SIZE, marginBottom: DEFAULT_SIZE},
  content: {padding: MEDIUM_SIZE, paddingTop: 2},
  card: {paddingHorizontal: DEFAULT_SIZE},
});
