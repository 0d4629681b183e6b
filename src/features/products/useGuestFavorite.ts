/*
 * Makes a press handler that shows guests a message with a sign-in action leading to the login
 * screen, and does nothing for signed-in customers.
 */
import {type GeneralMessageType, useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {t} from '@/i18n';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {getAuthInfoState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

/** The `toggleFavorite` prop of product cards: asks guests to sign in. */
export function useGuestFavorite(type: GeneralMessageType = 'info', signInLabel: string = t('login:title')) {
  // The account is read from the store at the press, so signing in neither renders the caller nor
  // leaves the handler with an old answer.
  const store = useAppStore();
  const addMessage = useAddMessage();
  return () => {
    if (!getAuthInfoState(store.getState())) {
      addMessage(t('favourites:noAccountWarning'), type, signInLabel, () => navigateTo(ScreenRoutes.Login));
    }
  };
}
