import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useFeatureFlag} from '@/config/featureFlags';
import {namesPlace} from '@/features/cart/delivery/cartAddress';
import {confirmDelivery} from '@/features/cart/delivery/confirmDelivery';
import {billWhereDelivered, confirmBilling} from '@/features/cart/delivery/invoiceAddress';
import {getPaymentMethods} from '@/features/cart/payment/paymentMethods';
import {presentChoices} from '@/features/cart/model/presentCart';
import {useNextStep} from '@/features/checkout/useNextStep';
import {ScreenRoutes} from '@/navigation/routes';

/** What the carrier needs before the goods can leave. */
function missingOfAddress(): string | undefined {
  const {type, address} = presentChoices().deliveryMethod;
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
    billWhereDelivered();
    await getPaymentMethods();
  }
  return isConfirmed;
}

const goToPayment = async () => (await confirmDelivery()) && confirmBilling();

/** The way from the delivery to the next step: to the invoice's, or past it when both stand here. */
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
    } else if (namesPlace(presentChoices().billingMethod.address)) {
      void openNext(ScreenRoutes.CartPaymentMethodsScreen, goToPayment);
    } else {
      addMessage('Va rugam sa selectati adresa de facturare.');
      showBilling();
    }
  };
}
