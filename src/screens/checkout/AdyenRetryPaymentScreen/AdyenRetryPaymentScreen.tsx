/*
 * Lets a customer finish a card payment from a link. The order key is taken from the link's path,
 * useUnpaidOrder turns it into an order state, and that state selects the retry, the not-found
 * view, the loader or the payment form. When the form ends, its outcome decides the message and
 * whether the kept order is forgotten, and the screen returns to the tabs. Links without an order
 * key, and shops where the app's own form is switched off, are sent elsewhere by an effect.
 */
import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';

import {Icons} from '@/brands/Icons';
import {type GeneralMessageType, useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {LoadingIndicator} from '@/components/LoadingIndicator/LoadingIndicator';
import {Screen} from '@/components/Screen/Screen';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {useFeatureFlag} from '@/config/featureFlags';
import {forgetOrder} from '@/features/checkout/placeOrder/keptOrder';
import {SessionCardPayment, type SessionOutcome} from '@/features/payment/SessionCardPayment';
import {t} from '@/i18n';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {getPathURL} from '@/utils/webAddresses';

import {orderKeyOf} from './paymentSession';
import {useUnpaidOrder} from './useUnpaidOrder';

/**
 * The Record type makes a new outcome fail to compile until it has an entry here. undefined means
 * that nothing is said, as after the customer's own cancelling.
 */
const MESSAGES: Record<SessionOutcome, [text: string, type: GeneralMessageType] | undefined> = {
  succeeded: ['Plata a fost efectuata cu succes.', 'success'],
  processing: ['Plata este in curs de procesare.', 'info'],
  refused: ['Plata a fost refuzata. Te rugam sa reincerci.', 'error'],
  failed: ['Ne pare rau, a aparut o eroare. Te rugam sa reincerci.', 'error'],
  unknown: [
    'Nu stim inca daca plata a fost efectuata. Verifica emailul sau comanda din contul tau inainte de a reincerca.',
    'info',
  ],
  cancelled: undefined,
};

/** Repeats an unfinished card payment. Opened by a link that the shop sends to the customer. */
export function AdyenRetryPaymentScreen() {
  const navigation = useAppNavigation();
  const addMessage = useAddMessage();
  const {paymentPath = ''} = useRouteParams<'AdyenRetryPaymentScreen'>() ?? {};
  const paysInApp = useFeatureFlag().getFeatureFlagValue('useAdyen');
  // Without the app's own form there is no key, so no order is requested while the effect below
  // opens the web page.
  const orderKey = paysInApp ? orderKeyOf(paymentPath) : undefined;
  const {order, reload} = useUnpaidOrder(orderKey);
  const isFocused = useIsFocused();

  const leave = () => navigation.popTo(ScreenRoutes.Tab);

  // Reads the key from the path again, because orderKey is also undefined when the form is
  // switched off, and the two cases lead to different places. replace takes this screen off the
  // stack, so going back from the web page doesn't land here and redirect again.
  useEffect(() => {
    if (!orderKeyOf(paymentPath)) {
      navigation.popTo(ScreenRoutes.Tab);
    } else if (!paysInApp) {
      // The link may open before the shop's settings have loaded.
      navigation.replace(ScreenRoutes.WebViewScreen, {url: getPathURL(paymentPath)});
    }
  }, [navigation, paymentPath, paysInApp]);

  return (
    <Screen
      title="Reincearca plata"
      testID="AdyenRetryPaymentScreen"
      headerProps={{showSearchIcon: false}}
      onBack={() => {
        // Returning true marks the press as handled, so the usual step back is not taken as well.
        leave();
        return true;
      }}
    >
      {order.status === 'failed' && <LoadFailure onRetry={reload} />}
      {order.status === 'notFound' && (
        <VMEmptyListView
          icon={Icons.Empty}
          title="Comanda nu a fost gasita sau a expirat."
          buttonChildren={t('basket:backToShopping')}
          onButtonPress={leave}
        />
      )}
      {(order.status === 'loading' || order.status === 'payable') && <LoadingIndicator />}
      {/* The gateway's form lies above all screens, also above one that another link opens meanwhile. */}
      {order.status === 'payable' && isFocused && (
        <SessionCardPayment
          session={order.session}
          onEnd={outcome => {
            if (outcome === 'succeeded') {
              // Otherwise the next start would tell a guest that the order may be unpaid.
              forgetOrder();
            }
            // An outcome without a message falls back to an empty array, which leaves text
            // undefined.
            const [text, type] = MESSAGES[outcome] ?? [];
            if (text) {
              addMessage(text, type);
            }
            // Asks for the focus at this moment, since isFocused above is that of the last render.
            // If another link has opened a screen meanwhile, popTo would close it; the message is
            // shown in either case.
            if (navigation.isFocused()) {
              leave();
            }
          }}
        />
      )}
    </Screen>
  );
}
