import {type GeneralMessageType, useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {t} from '@/i18n';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {getAuthInfoState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

interface Request {
  /** The action that requires a sign-in. */
  message: string;
  type?: GeneralMessageType;
  beforeSignIn?: () => void;
}

/** Returns the signed-in customer. Guests see a message with a button to sign in. */
export function useRequireCustomer() {
  const store = useAppStore();
  const addMessage = useAddMessage();
  return ({message, type = 'info', beforeSignIn}: Request) => {
    const customer = getAuthInfoState(store.getState())?.customer;
    if (!customer) {
      addMessage(message, type, t('misc:login'), () => {
        beforeSignIn?.();
        navigateTo(ScreenRoutes.Login);
      });
    }
    return customer;
  };
}
