/*
 * Stacks the parts of a home delivery, with the planned day, if the offers allow one, above the
 * address. The wish to plan a day belongs to the caller and is only passed through, while the
 * address is read from the cart selection and a new one goes to `chooseDeliveryAddress`.
 */
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {AddressPreview} from '@/features/addresses/AddressPreview/AddressPreview';
import {SlideIn} from '@/features/checkout/delivery/SlideIn';
import {getCartSelection} from '@/state/selectors';
import {useTheme} from '@/theme/useTheme';

import {chooseDeliveryAddress} from './chooseDelivery';
import {PlannedShipping} from './PlannedShipping';
import {useDeliveryOffers} from './useDeliveryOffers';

interface CartDeliveryAddressProps {
  /**
   * Together with `onPlan` this makes the tick controlled: it changes only when the caller passes
   * a new value.
   */
  isPlanning: boolean;
  onPlan: (isPlanning: boolean) => void;
  disabled: boolean;
}

/** Address and planned day of a home delivery. */
export function CartDeliveryAddress({isPlanning, onPlan, disabled}: CartDeliveryAddressProps) {
  const {roles} = useTheme();
  const {plannedShippingAvailable} = useDeliveryOffers();
  const {address} = useSelector(getCartSelection).deliveryMethod;
  // The colour depends on the theme, so it is joined to the static border width at render time.
  const line = {borderTopColor: roles.divider};
  return (
    <View style={styles.parts}>
      {plannedShippingAvailable && (
        <SlideIn>
          <View style={[styles.part, line]}>
            <PlannedShipping isTicked={isPlanning} onTick={onPlan} disabled={disabled} />
          </View>
        </SlideIn>
      )}
      <SlideIn delay={250}>
        <View style={[styles.part, line]}>
          <AddressPreview
            withDivider={false}
            withEdit={false}
            currentSelectedAddress={address}
            onSelectedAddress={chooseDeliveryAddress}
          />
        </View>
      </SlideIn>
    </View>
  );
}

const styles = StyleSheet.create({
  // Clips the content that slides in from the right.
  parts: {overflow: 'hidden'},
  part: {borderTopWidth: 1},
});
