import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {iconsNames} from '@/brands/iconsNames';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {GeneralInfoPopup} from '@/components/GeneralInfoPopup/GeneralInfoPopup';
import {PaymentMethodsEnum} from '@/constants/payments';
import {hasPlace} from '@/features/checkout/delivery/cartAddress';
import {updateCartPaymentMethod} from '@/features/checkout/payment/paymentMethods';
import {ChoiceCard} from '@/features/checkout/summary/ChoiceCard';
import {t} from '@/i18n';
import type {Cart} from '@/models/cart';
import {ModalNames} from '@/navigation/sheetNames';
import {getAuthInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {VMAddressFormPopUp} from '../addresses/VMAddressFormPopUp';
import {VMAddressPreview} from '../addresses/VMAddressPreview';
import {ChangeBillingMethod} from '../billing/ChangeBillingMethod';
import {postBilling, postDelivery} from '../cartPosts';
import {DeliveryDetails} from './DeliveryDetails';
import {ChangeDeliveryMethod} from '../delivery/ChangeDeliveryMethod';
import {ChangePaymentMethod} from '../payment/ChangePaymentMethod';

interface OrderChoicesProps {
  cart: Cart;
  /** Sends a change to the cart. */
  change: (post: () => Promise<boolean>) => void;
}

/** Billing, delivery and payment, each with a sheet to change it. */
export function OrderChoices({cart, change}: OrderChoicesProps) {
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  const [openSheet, setOpenSheet] = useState<'billing' | 'form' | 'delivery' | 'payment'>();
  const [isPaymentNews, setIsPaymentNews] = useState(false);
  const close = () => setOpenSheet(undefined);
  const apply = (post: () => Promise<boolean>) => {
    close();
    change(post);
  };

  const {shipping_address: delivery, payment_method: payment} = cart;
  const billing = hasPlace(cart.billing_address) ? cart.billing_address : undefined;
  const isFree = payment?.payment_code === PaymentMethodsEnum.noPaymentRequired;

  return (
    <View style={styles.cards}>
      <ChoiceCard
        title={t('basket:checkout:billingAddressTitle')}
        modifyTestID="Summary/Modify/Billing"
        onModify={() => setOpenSheet(isSignedIn ? 'billing' : 'form')}
      >
        <View style={styles.content}>
          <VMAddressPreview address={billing} placeholder={t('basket:checkout:noBillingAddressSelected')} />
        </View>
      </ChoiceCard>
      {delivery && (delivery.store_location_id || hasPlace(delivery)) && (
        <ChoiceCard
          title={t('basket:checkout:shippingAddressTitle')}
          modifyTestID="Summary/Modify/Delivery"
          onModify={() => setOpenSheet('delivery')}
        >
          <DeliveryDetails address={delivery} />
        </ChoiceCard>
      )}
      {payment && (
        <ChoiceCard
          title={t('basket:checkout:paymentMethodTitle')}
          modifyTestID="Summary/Modify/Payment"
          onModify={isFree ? undefined : () => setOpenSheet('payment')}
        >
          <View style={styles.content}>
            <Text variant="label" testID="SummaryPayment/PaymentMethod">
              {isFree ? t('basket:checkout:noPaymentRequiredTitle') : payment.payment_title}
            </Text>
          </View>
        </ChoiceCard>
      )}

      <BottomModal
        name={ModalNames.ChangeBillingMethodSheetContent}
        visible={openSheet === 'billing'}
        snapPoints={['55%']}
        onClose={close}
      >
        <ChangeBillingMethod onApplyChange={address => apply(() => postBilling(address))} onClose={close} />
      </BottomModal>
      <VMAddressFormPopUp
        isOpen={openSheet === 'form'}
        isEditing={billing !== undefined}
        title={t('basket:checkout:billingAddressFormTitle')}
        selectedAddress={billing}
        onConfirm={address => change(() => postBilling(address))}
        onClose={close}
      />
      <BottomModal
        name={ModalNames.ChangeDeliveryMethodSheetContent}
        visible={openSheet === 'delivery'}
        snapPoints={['80%']}
        onClose={close}
      >
        <ChangeDeliveryMethod
          cart={cart}
          onApplyChange={address => apply(() => postDelivery(address, () => setIsPaymentNews(true)))}
          onClose={close}
        />
      </BottomModal>
      <BottomModal
        name={ModalNames.ChangePaymentMethodSheetContent}
        visible={openSheet === 'payment'}
        snapPoints={['90%']}
        onClose={close}
      >
        <ChangePaymentMethod
          onApplyChange={chosen => apply(() => updateCartPaymentMethod(chosen))}
          onClose={close}
        />
      </BottomModal>
      <BottomModal white visible={isPaymentNews} onClose={() => setIsPaymentNews(false)}>
        <GeneralInfoPopup
          iconName={iconsNames.warning}
          title={t('basket:checkout:warningTitle')}
          content={t('basket:checkout:warningMessageChangedPayment')}
          primaryBtn={t('misc:continue')}
          onPressPrimaryBtn={() => setIsPaymentNews(false)}
        />
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: {gap: MEDIUM_SIZE},
  content: {gap: 4, padding: DEFAULT_SIZE},
});
