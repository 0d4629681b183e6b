import {useEffect, useEffectEvent, useRef} from 'react';
import {useForm} from 'react-hook-form';
import {useSelector} from 'react-redux';

import {getCartInfoState} from '@/state/selectors';

export type CartAuthForm = {email: string; telephone: string; password: string};

/** The form with a returning guest's e-mail, which is also filled in when the cart loads after the screen has mounted. */
export function useCartAuthForm() {
  const {cart} = useSelector(getCartInfoState);
  const form = useForm<CartAuthForm>({
    mode: 'onChange',
    defaultValues: {email: cart?.email ?? '', telephone: '', password: ''},
  });

  const hadCart = useRef(cart !== null);
  const takeEmail = useEffectEvent((email: string | undefined) => {
    if (email && !form.getValues('email')) {
      form.setValue('email', email, {shouldValidate: true});
    }
  });
  useEffect(() => {
    if (cart && !hadCart.current) {
      hadCart.current = true;
      takeEmail(cart.email);
    }
  }, [cart]);

  return form;
}
