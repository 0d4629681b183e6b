import {useState} from 'react';
import {useFormState} from 'react-hook-form';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useFeatureFlag} from '@/config/featureFlags';
import {currentCart} from '@/features/cart/model/currentCart';
import {useLock} from '@/features/requests/useLock';
import {whileLoading} from '@/features/requests/whileLoading';
import {checkAccount} from '@/features/session/accountCheck';
import {isStaff} from '@/features/session/staff';
import {t} from '@/i18n';
import type {Country} from '@/models/content';
import {updateCartSuccess} from '@/state/cart/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {defaultCountry} from '@/utils/defaultCountry';
import {internationalNumber, INVALID_PHONE_NUMBER} from '@/utils/internationalNumber';

import {getCart} from './checkoutData';
import {type CartAuthForm, useCartAuthForm} from './useCartAuthForm';
import {useCheckoutSignIn} from './useCheckoutSignIn';
import {useNextCheckoutStep} from './useNextCheckoutStep';

type CartAuthStep = 'email' | 'phone' | 'password';

/** Identifies the shopper: customers sign in, guests enter an e-mail and a phone number. */
export function useCartAuth(justWithPhoneValidation: boolean) {
  const dispatch = useAppDispatch();
  const addMessage = useAddMessage();
  const runAlone = useLock();
  const deliversAbroad = useFeatureFlag().getFeatureFlagValue('abroadDelivery');
  const [step, setStep] = useState<CartAuthStep>('email');
  const [country, setCountry] = useState(defaultCountry);
  const [isPhoneSheetOpen, setIsPhoneSheetOpen] = useState(justWithPhoneValidation);
  const {setNext, openNext} = useNextCheckoutStep();
  const form = useCartAuthForm();
  const {isValid} = useFormState({control: form.control});

  const {codeStage, signIn, pressInCodeStage} = useCheckoutSignIn((customer, hasCartChanged) => {
    if (!customer.telephone && !isStaff(customer)) {
      setIsPhoneSheetOpen(true);
    } else {
      setNext(hasCartChanged ? 'cart' : 'step');
    }
  });

  const goOnAsGuest = async (email: string) => {
    // The next steps read the e-mail from the cart, to which the backend has just added it.
    await getCart();
    const latestCart = currentCart();
    if (latestCart && latestCart.email !== email) {
      dispatch(updateCartSuccess({cart: {...latestCart, email}}));
    }
    setNext('step');
  };

  /** Responses are ignored if the input has changed since the request. */
  const isStillTyped = (sent: CartAuthForm) =>
    form.getValues('email') === sent.email && form.getValues('telephone') === sent.telephone;

  const checkEmail = async (values: CartAuthForm) => {
    const check = await checkAccount('checkout', values.email);
    if (!isStillTyped(values)) {
      return;
    }
    if (check.result === 'wrongEmail') {
      addMessage(check.message);
    } else {
      setStep(check.result === 'account' ? 'password' : 'phone');
    }
  };

  const checkPhone = async (values: CartAuthForm, telephone: string) => {
    const check = await checkAccount('checkout', values.email, telephone);
    if (!isStillTyped(values)) {
      return;
    }
    switch (check.result) {
      case 'account':
        setStep('password');
        break;
      case 'noAccount':
        await goOnAsGuest(values.email);
        break;
      case 'noAnswer':
        addMessage(t('myAccount:returnProducts:errorMessage'));
        break;
      case 'wrongEmail':
        setStep('email');
        addMessage(check.message);
        break;
      case 'refused':
        addMessage(check.message);
    }
  };

  const nextStep = async (values: CartAuthForm) => {
    const isForeign = deliversAbroad && country.code !== defaultCountry.code;
    const telephone =
      isForeign && values.telephone
        ? internationalNumber(values.telephone, country.code)
        : // "+40 722 123 456", as phones fill it in, is "0722 123 456" for the backend.
          values.telephone.replace(/^\s*(\+|00)40\s*/, '0');
    if (telephone === undefined) {
      addMessage(INVALID_PHONE_NUMBER, 'error');
    } else if (step === 'email') {
      await checkEmail(values);
    } else if (step === 'phone') {
      await checkPhone(values, telephone);
    } else {
      await signIn(values);
    }
  };

  const send = (task: () => Promise<void>) =>
    runAlone(async () => {
      setNext(undefined);
      await whileLoading(task);
      openNext();
    });

  return {
    form,
    step,
    country,
    chooseCountry: (chosen: Country) => {
      setCountry(chosen);
      form.resetField('telephone');
    },
    codeStage,
    canPress: isValid,
    press: codeStage.pending
      ? () => send(pressInCodeStage)
      : form.handleSubmit(values => send(() => nextStep(values))),
    isPhoneSheetOpen,
    /** Orders need a phone number: without a validated one, goes back to the cart. */
    closePhoneSheet: (isValidated?: boolean) => {
      setIsPhoneSheetOpen(false);
      setNext(isValidated ? 'step' : 'cart');
      openNext();
    },
  };
}
