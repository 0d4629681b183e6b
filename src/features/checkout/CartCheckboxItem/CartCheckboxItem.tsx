import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {useSelector} from 'react-redux';

import {CardFrame} from '@/components/Card/CardFrame';
import {RadioMark} from '@/components/form/RadioMark';
import {Touchable} from '@/components/Touchable/Touchable';
import {OwnCreditOffer} from '@/features/credit/OwnCreditOffer';
import {t} from '@/i18n';
import type {CheckoutPaymentMethod} from '@/models/payments';
import {getAuthInfoState, getCartInfoState} from '@/state/selectors';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {PaymentMethodNote} from './PaymentMethodNote';
import {isPaymentMethodEnabled} from '../payment/paymentWarning';

interface CartCheckboxItemProps {
  name: string;
  nameStyle?: StyleProp<TextStyle>;
  isChecked?: boolean;
  onCheckboxPress: () => void;
  /** Not available for this cart. */
  disabled?: boolean;
  /** Whether it is available isn't known yet: a disabled card doesn't say that it isn't. */
  isPending?: boolean;
  /** Only for payment methods. */
  paymentMethod?: CheckoutPaymentMethod;
  /** Replaces the `PaymentMethodNote` and the credit's offer for chosen customers. */
  note?: ReactNode;
  /** The options below the card, shown while it is selected. */
  checkedContent?: ReactNode;
  /** Shown while there are no options yet. */
  placeholder?: ReactNode;
  uncheckedContent?: ReactNode;
}

/** A selectable card for a delivery or payment method. */
export function CartCheckboxItem({
  name,
  nameStyle,
  isChecked = false,
  onCheckboxPress,
  disabled = false,
  isPending = false,
  paymentMethod,
  note,
  checkedContent,
  placeholder,
  uncheckedContent,
}: CartCheckboxItemProps) {
  const {cart} = useSelector(getCartInfoState);
  const hasOwnOffer = Boolean(useSelector(getAuthInfoState)?.customer.has_promo?.length);
  const customerType = cart?.billing_address?.customer_type;

  const code = paymentMethod?.code;
  const isOpen = !disabled && (!paymentMethod || isPaymentMethodEnabled(paymentMethod, customerType));
  const row = {
    role: 'radio',
    'aria-checked': isChecked,
    'aria-disabled': !isOpen,
    disabled: !isOpen,
    testID: `Checkout/Option/${code ?? name}`,
    onPress: isChecked ? undefined : onCheckboxPress,
  } as const;
  const content = isChecked && (checkedContent ?? placeholder);

  // Customers with a credit promotion see its instalment in place of the card's usual head.
  if (code === 'fintara' && hasOwnOffer && note === undefined) {
    return (
      <View style={[styles.place, !isOpen && styles.closed]}>
        <Touchable {...row}>
          <OwnCreditOffer isChecked={isChecked} isUnavailable={disabled} />
        </Touchable>
        {content && <CardFrame style={styles.ownOfferContent}>{content}</CardFrame>}
      </View>
    );
  }
  return (
    <CardFrame style={[styles.place, !isOpen && styles.closed]}>
      <Touchable {...row} style={styles.row}>
        <View style={styles.head}>
          <RadioMark isChecked={isChecked} />
          <View style={styles.texts}>
            <Text variant="label" style={[styles.name, nameStyle]}>
              {name}
            </Text>
            {disabled && !isPending && (
              <Text variant="caption" tone="primary">
                {t('basket:checkout:unavailable')}
              </Text>
            )}
          </View>
        </View>
        {note}
        {note === undefined && paymentMethod && (
          <PaymentMethodNote method={paymentMethod} isChecked={isChecked} customerType={customerType} />
        )}
        {!isChecked && uncheckedContent}
      </Touchable>
      {content}
      {code === 'ipay' && isChecked && (
        <Text variant="caption" style={styles.note}>
          {t('basket:checkout:startBtInfo')}
        </Text>
      )}
    </CardFrame>
  );
}

export default CartCheckboxItem;

const styles = StyleSheet.create({
  place: {marginHorizontal: DEFAULT_SIZE},
  closed: {opacity: 0.5},
  row: {gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  head: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, minHeight: 24},
  texts: {flex: 1},
  name: {fontFamily: fonts.boldFont},
  note: {padding: DEFAULT_SIZE, paddingTop: 0},
  ownOfferContent: {marginTop: SMALL_SIZE, paddingTop: DEFAULT_SIZE},
});
