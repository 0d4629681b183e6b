import {useSelector} from 'react-redux';

import {useFeatureFlag} from '@/config/featureFlags';
import {AddressPreview} from '@/features/addresses/AddressPreview/AddressPreview';
import {isVirtualCart} from '@/features/cart/model/cartContents';
import {t} from '@/i18n';
import {ScreenRoutes} from '@/navigation/routes';
import {getCartInfoState, getCartSelection} from '@/state/selectors';

import {SummaryCard} from './SummaryCard';

export function CartSummaryBilling() {
  const {billingMethod} = useSelector(getCartSelection);
  const {cart} = useSelector(getCartInfoState);
  const hasBillingStep = useFeatureFlag().getFeatureFlagValue('billingScreen');
  return (
    <SummaryCard
      name="Billing"
      title={t('basket:checkout:billingAddressTitle')}
      // Virtual goods have no delivery step, which would otherwise ask for it.
      step={
        hasBillingStep || isVirtualCart(cart)
          ? ScreenRoutes.CartBillingScreen
          : ScreenRoutes.CartDeliveryScreen
      }
    >
      <AddressPreview
        fromBilling
        fromSummary
        withDivider={false}
        currentSelectedAddress={billingMethod.address}
      />
    </SummaryCard>
  );
}
