import {useWatch} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {LabelledCheckbox} from '@/components/form/LabelledCheckbox';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';

import type {AddressFormState} from './useAddressForm';

/** The checkboxes below the fields, such as for the account's default address. */
export function AddressTicks({state}: {state: AddressFormState}) {
  return (
    <View style={styles.ticks}>
      {state.isInCheckout ? <CheckoutTicks state={state} /> : <AccountTicks state={state} />}
    </View>
  );
}

function AccountTicks({state: {form, isCompany}}: {state: AddressFormState}) {
  const [isForBilling = false, isForShipping = false] = useWatch({
    control: form.control,
    name: ['default_billing', 'default_shipping'],
  });
  return (
    <>
      <LabelledCheckbox
        label={t('myAccount:myAddresses:defaultBilling')}
        checked={isForBilling}
        testID="AddressForm/DefaultBilling"
        onPress={() => form.setValue('default_billing', !isForBilling)}
      />
      {!isCompany && (
        <LabelledCheckbox
          label={t('myAccount:myAddresses:defaultShipping')}
          checked={isForShipping}
          testID="AddressForm/DefaultShipping"
          onPress={() => form.setValue('default_shipping', !isForShipping)}
        />
      )}
    </>
  );
}

function CheckoutTicks({state}: {state: AddressFormState}) {
  if (!state.isNew) {
    return null;
  }
  return (
    <>
      {state.isUserLoggedIn && !state.isForClient && (
        <LabelledCheckbox
          label={t('basket:checkout:saveAddresses')}
          checked={state.savesToAccount}
          testID="AddressForm/SaveToAccount"
          onPress={state.toggleSavesToAccount}
        />
      )}
      {!state.fromBilling && (
        <LabelledCheckbox
          label="Folosesc aceeasi adresa pentru facturare"
          checked={state.isForBillingToo}
          testID="AddressForm/SameForBilling"
          onPress={state.toggleIsForBillingToo}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ticks: {gap: DEFAULT_SIZE}});
