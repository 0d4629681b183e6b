import {useState} from 'react';
import {useForm} from 'react-hook-form';
import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {CustomerTypeEnum} from '@/constants/enums';
import {paymentsCode} from '@/constants/payments';
import {cartHasFundVoucher} from '@/features/cart/model/cartContents';
import type {OrderOptions} from '@/features/checkout/placeOrder/orderRequest';
import {sendOrder} from '@/features/checkout/placeOrder/sendOrder';
import {useSubscriptions} from '@/features/checkout/summary/useSubscriptions';
import {getAuthInfoState, getCartInfoState, getCartSelection} from '@/state/selectors';
import {getReserveLastOnShelf} from '@/utils/cart';

import type {AccountValues} from './AccountForm';

/** The form of the review step and the function that sends the order. */
export function useOlderOrder() {
  const addMessage = useAddMessage();
  const cartInfo = useSelector(getCartInfoState);
  const {cart} = cartInfo;
  const {allPaymentMethods} = useSelector(getCartSelection);
  const customer = useSelector(getAuthInfoState)?.customer;
  const takesLastOnShelf = getReserveLastOnShelf(cartInfo);
  const {newsletters} = useSubscriptions('');
  const [agreesToLastOnShelf, setAgreesToLastOnShelf] = useState(false);
  /** Set while the card gateway's form is open, because the cart is emptied before the form closes. */
  const [payingWith, setPayingWith] = useState<object>();

  const knownPhone = cart?.billing_address?.telephone || cart?.shipping_address?.telephone || '';
  const form = useForm<AccountValues>({mode: 'onChange', defaultValues: {telephone: knownPhone}});
  const asksForPhone = !customer?.telephone;

  const orderOptions = (typed: string): OrderOptions => ({
    newsletters: newsletters.subscribed,
    ...(takesLastOnShelf && {agreesToLastOnShelf}),
    olderCheckout: {
      telephone: (customer && (cart?.billing_address?.telephone || customer.telephone)) || typed,
    },
  });

  const send = ({telephone}: AccountValues) => {
    if (cartHasFundVoucher(cart) && cart?.billing_address?.customer_type === CustomerTypeEnum.legalEntity) {
      addMessage(
        'Ne pare rau, voucherele AFM “Rabla pentru electrocasnice” pot fi folosite doar de catre persoane fizice.',
      );
      return;
    }
    const gateway =
      cart?.payment_method?.payment_code === paymentsCode.adyen_cc
        ? allPaymentMethods?.find(({code}) => code === paymentsCode.adyen_cc)?.options?.payment_methods
        : undefined;
    if (gateway) {
      setPayingWith(gateway);
    } else {
      void sendOrder(orderOptions(telephone));
    }
  };

  return {
    control: form.control,
    asksForPhone,
    canSend: !asksForPhone || form.formState.isValid,
    send: () => void form.handleSubmit(send)(),
    payment: payingWith && {
      paymentMethods: payingWith,
      orderOptions: orderOptions(form.getValues('telephone')),
      onClosed: () => setPayingWith(undefined),
    },
    ticks: {newsletters, takesLastOnShelf, agreesToLastOnShelf, setAgreesToLastOnShelf},
  };
}
