import {useState} from 'react';
import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useFeatureFlag} from '@/config/featureFlags';
import {useMyAddresses} from '@/features/addresses/useMyAddresses';
import type {PaymentOutcome} from '@/features/payment/paymentPages';
import type {SessionOutcome} from '@/features/payment/SessionCardPayment';
import {showFailure} from '@/features/requests/showFailure';
import {useLock} from '@/features/requests/useLock';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import type {CardPaymentSession} from '@/platform/cardPayment/types';
import {getAuthInfoState} from '@/state/selectors';

import {startSavingInForm, startSavingOnPage} from './savedCardRequests';

const FAILED = 'Ne pare rau, a aparut o eroare. Te rugam sa reincerci.';
const REFUSED = 'Salvarea cardului a fost refuzata.';

/** Delay in ms until the shop knows a card that was saved with the processor. */
const NEWS_DELAY = 3000;

type Saving = {page: string} | {session: CardPaymentSession};

/** Saves a new card, in the gateway's form or on the processor's page. `onSaved` gets the delay before reloading. */
export function useCardSaving(onSaved: (delay: number) => void) {
  const addMessage = useAddMessage();
  const navigation = useAppNavigation();
  const usesForm = useFeatureFlag().getFeatureFlagValue('useAdyen');
  const customer = useSelector(getAuthInfoState)?.customer;
  const {addresses, defaultBillingAddress, loading, hasFailed, getAddressData} = useMyAddresses();
  const runAlone = useLock();
  const [isStarting, setIsStarting] = useState(false);
  const [saving, setSaving] = useState<Saving>();

  const openPage = async (): Promise<Saving | undefined> => {
    const address = defaultBillingAddress ?? addresses[0];
    const page = address && customer && (await startSavingOnPage(address, customer));
    return page ? {page} : undefined;
  };
  const openForm = async (): Promise<Saving | undefined> => {
    const session = await startSavingInForm();
    return session && {session};
  };

  const start = () =>
    runAlone(async () => {
      if (!usesForm && addresses.length === 0 && !hasFailed) {
        addMessage(
          'Pentru a salva un card trebuie sa ai setata o adresa de facturare.',
          undefined,
          'Adauga o adresa',
          () => navigation.navigate(ScreenRoutes.MyAddresses, undefined),
        );
        return;
      }
      setIsStarting(true);
      try {
        const opened = await (usesForm ? openForm() : openPage());
        setSaving(opened);
        if (!opened) {
          addMessage(FAILED);
        }
      } catch (error) {
        showFailure(error, FAILED);
      }
      setIsStarting(false);
      if (hasFailed) {
        // Reloads the addresses for the next attempt.
        void getAddressData();
      }
    });

  const endForm = (outcome: SessionOutcome) => {
    setSaving(undefined);
    switch (outcome) {
      case 'succeeded':
        addMessage('Salvarea cardului a fost realizata cu succes.', 'success');
        return onSaved(0);
      case 'processing':
        addMessage('Salvarea cardului este in curs de procesare.', 'info');
        return onSaved(0);
      case 'unknown':
        addMessage('Nu stim inca daca a fost salvat cardul. Verifica lista inainte de a reincerca.', 'info');
        return onSaved(0);
      case 'refused':
        return addMessage(REFUSED);
      case 'failed':
        return addMessage(FAILED);
      case 'cancelled':
    }
  };

  const endPage = (outcome: PaymentOutcome) => {
    setSaving(undefined);
    if (outcome === 'succeeded') {
      addMessage('Cardul a fost salvat', 'success');
      onSaved(NEWS_DELAY);
    } else {
      addMessage(REFUSED);
    }
  };

  return {
    start: () => void start(),
    isBusy: isStarting || (saving !== undefined && 'session' in saving),
    /** The processor's page can't be requested without an address. */
    isReady: usesForm || !loading,
    page: saving && 'page' in saving ? saving.page : undefined,
    session: saving && 'session' in saving ? saving.session : undefined,
    endForm,
    endPage,
    leavePage: () => setSaving(undefined),
  };
}
