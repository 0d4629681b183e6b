import {useState} from 'react';
import {useForm, useFormState} from 'react-hook-form';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {toast} from '@/components/Toast/toast';
import {NOT_FOUND_STATUS_CODE} from '@/constants/constants';
import {getAppliedVouchers} from '@/features/cart/CartVouchers/voucherLists';
import {setPhoneEmail} from '@/features/cart/changes/cartSettings';
import {fundVoucherCodes} from '@/features/cart/model/cartContents';
import {currentCart} from '@/features/cart/model/currentCart';
import {prepareFirstStep} from '@/features/checkout/prepareFirstStep';
import {useLock} from '@/features/requests/useLock';
import {whileLoading} from '@/features/requests/whileLoading';
import {isPhoneSalesAgent} from '@/features/session/staff';
import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {LONGEST_SILENCE, orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {Id} from '@/models/common';
import type {Customer, CustomerAddress} from '@/models/customer';
import {useAppNavigation} from '@/navigation/routeParams';
import type {ConsultantModeCustomer} from '@/state/addresses/types';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getAuthInfoState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

import {forgetClient} from './forgetClient';

/** Below the header, whose back button leads to the cart. */
const TOAST_OFFSET = 60;
/** Long enough to be read on the next step, which opens after the cart has been updated. */
const TOAST_TIME = 8000;

type ClientForm = {telephone: string; email: string};
type FoundClient = {customer?: {id: Id; email?: string}; addresses?: CustomerAddress[]};

async function findClient(telephone: string, seller: Customer | undefined): Promise<FoundClient> {
  const sellerId = isPhoneSalesAgent(seller) ? seller?.id : seller?.sales_consultant_id;
  const {data} = await orvikAxiosInstance.get<FoundClient>(
    `${pathOf`/customer-management/customerByPhone/${telephone}`}?sales_consultant_id=${sellerId}`,
    {timeout: LONGEST_SILENCE},
  );
  return data;
}

/** Finds a consultant's client by phone number, or creates a guest. */
export function useClientSearch() {
  const store = useAppStore();
  const navigation = useAppNavigation();
  const addMessage = useAddMessage();
  const runAlone = useLock();
  const insets = useSafeAreaInsets();
  const {consultantModeCustomer, setConsultantModeCustomer} = useGeneralState();
  const seller = useSelector(getAuthInfoState)?.customer;
  const {control, getValues, handleSubmit, resetField} = useForm<ClientForm>({
    mode: 'onChange',
    defaultValues: {telephone: '', email: ''},
    // Once the screen has closed, no number equals the one that was searched for.
    shouldUnregister: true,
  });
  const {isValid} = useFormState({control});
  /** No account has this number. */
  const [unknownNumber, setUnknownNumber] = useState<string>();

  /** The number has changed, or the consultant has left the step or signed out. */
  const isOutdated = (telephone: string) =>
    getValues('telephone') !== telephone ||
    !navigation.isFocused() ||
    getAuthInfoState(store.getState())?.customer.id !== seller?.id;

  /**
   * Codes are entered in the cart, before the client is known: only the consultant can tell whose they are. A toast, because
   * a message would replace that of a failure, and the other way round.
   */
  const showCodes = () => {
    const cart = currentCart();
    const codes = [...getAppliedVouchers(cart?.coupons), ...fundVoucherCodes(cart)];
    if (codes.length > 0) {
      toast.show({
        type: 'info',
        text1: `Coduri in cos: ${codes.join(', ')}`,
        text2: 'Verifica daca sunt ale acestui client.',
        visibilityTime: TOAST_TIME,
        offset: insets.top + TOAST_OFFSET,
      });
    }
  };

  const serve = async (client: ConsultantModeCustomer) => {
    // Before the previous client's choices are reset: answers that arrive meanwhile must not bring them back.
    setConsultantModeCustomer(client);
    if (client.phone !== consultantModeCustomer?.phone) {
      showCodes();
      await forgetClient();
    }
  };

  const openFirstStep = () => {
    if (currentCart() && navigation.isFocused()) {
      navigation.navigate(prepareFirstStep(), undefined);
    }
  };

  const goOnAsGuest = async ({telephone, email}: ClientForm) => {
    await setPhoneEmail(telephone, email);
    if (currentCart() && !isOutdated(telephone)) {
      await serve({isGuest: true, phone: telephone, email, customerId: null, addresses: []});
      openFirstStep();
    }
  };

  const goOnWith = async ({customer, addresses = []}: FoundClient, telephone: string) => {
    const email = customer?.email ?? '';
    const customerId = customer?.id ?? null;
    await serve({isGuest: false, phone: telephone, email, customerId, addresses});
    if (!isOutdated(telephone)) {
      await setPhoneEmail(telephone, email);
      openFirstStep();
    }
  };

  const explain = (error: unknown, telephone: string) => {
    if (hasStatus(error, NOT_FOUND_STATUS_CODE)) {
      setUnknownNumber(telephone);
      if (
        consultantModeCustomer?.phone !== telephone &&
        consultantModeCustomer?.email === getValues('email')
      ) {
        // Typed for the previous client.
        resetField('email');
      }
      addMessage(
        'Contul clientului nu a fost gasit. Verificati numarul de telefon sau continuati procesul pentru a crea un cont.',
      );
    } else {
      addMessage(failureMessage(error) ?? 'A aparut o eroare', 'error');
    }
  };

  const search = async ({telephone}: ClientForm) => {
    try {
      const client = await findClient(telephone, seller);
      if (!isOutdated(telephone)) {
        await goOnWith(client, telephone);
      }
    } catch (error) {
      if (!isOutdated(telephone)) {
        explain(error, telephone);
      }
    }
  };

  const goOn = (form: ClientForm) => (form.telephone === unknownNumber ? goOnAsGuest(form) : search(form));

  return {
    control,
    isAgent: isPhoneSalesAgent(seller),
    /** Stays visible once a client wasn't found. */
    asksForEmail: unknownNumber !== undefined,
    canPress: isValid,
    press: handleSubmit(form => runAlone(() => whileLoading(() => goOn(form)))),
  };
}
