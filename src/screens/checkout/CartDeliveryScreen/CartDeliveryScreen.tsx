/*
 * Ties the delivery options to the cart selection and decides when the shopper may go on. The
 * selected type ticks an option; a press hands the option to `onChangeDeliveryMethod`, and the
 * changed selection then renders the matching body. The way on opens when that option is enabled,
 * a wanted day is set and the delivery is complete for the cart. Only the wish to plan a day is
 * local state, since the selection can tell it only once there is a date.
 */
import {useRef, useState} from 'react';
import {type ScrollView, StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {useFeatureFlag} from '@/config/featureFlags';
import {CartBillingAddress} from '@/features/checkout/billing/CartBillingAddress';
import {CartCheckboxItem} from '@/features/checkout/CartCheckboxItem/CartCheckboxItem';
import {CheckoutHeading} from '@/features/checkout/CheckoutHeading';
import {CheckoutStep} from '@/features/checkout/CheckoutStep';
import {SecureConnectionLabel} from '@/features/checkout/SecureConnectionLabel';
import {useFlatMenu} from '@/features/tabBar/useFlatMenu';
import {t} from '@/i18n';
import {openCart} from '@/navigation/navigate';
import {getAuthInfoState, getCartInfoState, getCartSelection} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {DeliveryBody} from './DeliveryBody';
import {onChangeDeliveryMethod} from './deliveryChanges';
import {deliveryOptions, isDeliveryComplete} from './deliveryOptions';
import {useDeliveryNext} from './useDeliveryNext';
import {useDeliveryOffers} from './useDeliveryOffers';
import {useDeliveryVisit} from './useDeliveryVisit';

/** The checkout step for the delivery and, if it has no separate step, the billing address. */
export function CartDeliveryScreen() {
  const {getFeatureFlagValue} = useFeatureFlag();
  const hasBillingStep = getFeatureFlagValue('billingScreen');
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  const {cart} = useSelector(getCartInfoState);
  const {deliveryMethod} = useSelector(getCartSelection);
  const offers = useDeliveryOffers();
  /** Whether the shopper wants to choose a day, even if none is selected yet. */
  const [isPlanning, setIsPlanning] = useState(false);
  const scrollView = useRef<ScrollView>(null);
  useFlatMenu();
  // While this is true the options are shown as pending, because it isn't settled yet which of
  // them are unavailable.
  const isLoadingMethods = useDeliveryVisit(hasBillingStep);
  // The ref is still empty on the first render, so it is read inside the callback, when scrolling
  // is needed.
  const goOn = useDeliveryNext(() => scrollView.current?.scrollToEnd());

  const {type, plannedShippingDate} = deliveryMethod;
  const options = deliveryOptions(offers, getFeatureFlagValue('abroadDelivery'));
  // Undefined if the selected type isn't among the options. Then nothing is ticked, and the strict
  // comparison with false below keeps the step closed.
  const chosen = options.find(option => option.type === type);
  // Planning with a null date gives true and blocks the step; with 2027-01-05 it gives false.
  // Other types are left out, as a planned day belongs to home delivery.
  const isDayMissing =
    type === 'internal' && offers.plannedShippingAvailable && isPlanning && !plannedShippingDate;
  const isOffered = offers.canDeliveryInternal || offers.canShipToStore || offers.canReserveInStore;

  return (
    <CheckoutStep
      title={hasBillingStep ? t('basket:checkout:titleDeliveryStep') : 'Livrare si facturare'}
      testID="CartDeliveryScreen"
      progress={hasBillingStep ? 0.25 : 0.33}
      canGoOn={
        isOffered && chosen?.isDisabled === false && !isDayMissing && isDeliveryComplete(deliveryMethod, cart)
      }
      onNext={goOn}
      onBack={() => {
        // Guests can go back to change e-mail and phone number; signed-in customers go back to the cart.
        if (isSignedIn) {
          openCart();
        }
        // True after the cart has been opened here; false for guests, who take the usual way back.
        return isSignedIn;
      }}
      scrollRef={view => {
        scrollView.current = view;
      }}
    >
      <CheckoutHeading>{t('basket:checkout:titleDeliveryStep')}</CheckoutHeading>
      {hasBillingStep && <SecureConnectionLabel />}
      <View role="radiogroup" style={styles.options}>
        {options.map(option => (
          <CartCheckboxItem
            key={option.type}
            name={option.name}
            isChecked={option === chosen}
            disabled={option.isDisabled}
            isPending={isLoadingMethods}
            onCheckboxPress={() => {
              // Reset before the change, or an earlier tick would still count on a return to home
              // delivery and block the step for want of a day.
              setIsPlanning(false);
              void onChangeDeliveryMethod(option);
            }}
            checkedContent={
              <DeliveryBody
                option={option}
                isPlanning={isPlanning || plannedShippingDate !== null}
                onPlan={setIsPlanning}
              />
            }
          />
        ))}
      </View>
      {!hasBillingStep && (
        <>
          <CheckoutHeading>{t('basket:checkout:titleBillingStep')}</CheckoutHeading>
          <CartBillingAddress />
        </>
      )}
    </CheckoutStep>
  );
}

const styles = StyleSheet.create({options: {gap: DEFAULT_SIZE}});
