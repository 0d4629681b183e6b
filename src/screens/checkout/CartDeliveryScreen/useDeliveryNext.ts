import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useFeatureFlag} from '@/config/featureFlags';
import {currentChoices} from '@/features/cart/model/currentCart';
import {billToDeliveryAddress, confirmBilling} from '@/features/checkout/billing/billingAddress';
import {hasPlace} from '@/features/checkout/delivery/cartAddress';
import {getPaymentMethods} from '@/features/checkout/payment/paymentMethods';
import {useNextStep} from '@/features/checkout/useNextStep';
import {ScreenRoutes} from '@/navigation/routes';

import {confirmDelivery} from './confirmDelivery';

/** The required data that is still missing. */
function missingOfAddress(): string | undefined {
  const {type, address} = currentChoices().deliveryMethod;
  if (type !== 'internal' && type !== 'abroad_delivery') {
    return undefined;
  }
  if (!address) {
    return 'Va rugam sa selectati adresa de livrare.';
  }
  return address.telephone ? undefined : 'Va rugam sa adaugati numarul de telefon pe adresa de livrare.';
}

async function goToBilling() {
  const isConfirmed = await confirmDelivery();
  if (isConfirmed) {
    billToDeliveryAddress();
    await getPaymentMethods();
  }
  return isConfirmed;
}

const goToPayment = async () => (await confirmDelivery()) && confirmBilling();

/** Saves the delivery and opens the next step. The billing step is skipped if this screen includes it. */
export function useDeliveryNext(showBilling: () => void) {
  const addMessage = useAddMessage();
  const openNext = useNextStep();
  const hasBillingStep = useFeatureFlag().getFeatureFlagValue('billingScreen');

  return () => {
    const missing = missingOfAddress();
    if (missing) {
      addMessage(missing);
    } else if (hasBillingStep) {
      void openNext(ScreenRoutes.CartBillingScreen, goToBilling);
    } else if (hasPlace(currentChoices().billingMethod.address)) {
      void openNext(ScreenRoutes.CartPaymentMethodsScreen, goToPayment);
    } else {
      addMessage('Va rugam sa selectati adresa de facturare.');
      showBilling();
    }
  };
}
