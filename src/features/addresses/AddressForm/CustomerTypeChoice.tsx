import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {RadioRow} from '@/components/form/RadioRow';
import {COMPANY_CUSTOMER_TYPE, INDIVIDUAL_CUSTOMER_TYPE} from '@/constants/constants';
import {cartHasFundVoucher} from '@/features/cart/model/cartContents';
import {t} from '@/i18n';
import {getCartInfoState} from '@/state/selectors';
import {MEDIUM_SIZE} from '@/theme/scaling';

import type {AddressFormState} from './useAddressForm';

/**
 * Whether a new address belongs to a person or a company. In the checkout only for invoices, because
 * deliveries go to persons.
 */
export function CustomerTypeChoice({
  state,
}: {
  state: Pick<
    AddressFormState,
    'form' | 'isNew' | 'isInCheckout' | 'fromBilling' | 'isCompany' | 'isDomestic' | 'fromAbroad'
  >;
}) {
  const {form, isNew, isInCheckout, fromBilling, isCompany, isDomestic, fromAbroad} = state;
  const {cart} = useSelector(getCartInfoState);
  if (!isNew || !isDomestic || (isInCheckout && (fromAbroad || !fromBilling))) {
    return null;
  }
  // The environment fund pays its vouchers to persons only.
  const hasCompanies = !isInCheckout || !cartHasFundVoucher(cart);

  return (
    <View accessibilityRole="radiogroup" style={styles.choice}>
      <RadioRow
        isChosen={!isCompany}
        testID="AddressForm/Person"
        onPress={() => form.setValue('customer_type', INDIVIDUAL_CUSTOMER_TYPE)}
      >
        {t('basket:checkout:individual')}
      </RadioRow>
      {hasCompanies && (
        <RadioRow
          isChosen={isCompany}
          testID="AddressForm/Company"
          onPress={() => {
            form.setValue('customer_type', COMPANY_CUSTOMER_TYPE);
            form.setValue('default_shipping', false);
          }}
        >
          {t('basket:checkout:company')}
        </RadioRow>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  choice: {flexDirection: 'row', flexWrap: 'wrap', gap: MEDIUM_SIZE, marginBottom: MEDIUM_SIZE},
});
