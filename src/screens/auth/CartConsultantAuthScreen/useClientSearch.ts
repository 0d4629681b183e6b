import {useState} from 'react';
import {useForm, useFormState} from 'react-hook-form';
import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {NOT_FOUND_STATUS_CODE} from '@/constants/constants';
import {setPhoneEmail} from '@/features/cart/changes/cartSettings';
import {currentCart} from '@/features/cart/model/currentCart';
import {prepareFirstStep} from '@/features/checkout/prepareFirstStep';
import {useLock} from '@/features/requests/useLock';
import {whileLoading} from '@/features/requests/whileLoading';
import {isPhoneSalesAgent} from '@/features/session/staff';
import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {Id} from '@/models/common';
import type {Customer, CustomerAddress} from '@/models/customer';
import {useAppNavigation} from '@/navigation/routeParams';
import type {ConsultantModeCustomer} from '@/state/addresses/types';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getAuthInfoState, getOrderId} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

import {forgetClient} from './forgetClient';
import {removeFormerCodes} from './removeFormerCodes';

type ClientForm = {telephone: string; email: string};
type FoundClient = {customer?: {id: Id; email?: string}; addresses?: CustomerAddress[]};

async function findClient(telephone: string, seller: Customer | undefined): Promise<FoundClient> {
  const sellerId = isPhoneSalesAgent(seller) ? seller?.id : seller?.sales_consultant_id;
  const {data} = await orvikAxiosInstance.get<FoundClient>(
    `${pathOf`/customer-management/customerByPhone/${telephone}`}?sales_consultant_id=${sellerId}`,
  );
  return data;
}

/** After a corrected phone number the account or the e-mail may show that it is the same client. */
const isSameClient = (one: ConsultantModeCustomer, other: ConsultantModeCustomer) =>
  one.customerId !== null && other.customerId !== null
    ? one.customerId === other.customerId
    : one.email !== '' && one.email === other.email;

/** Finds a consultant's client by phone number, or creates a guest. */
export function useClientSearch() {
  const store = useAppStore();
  const navigation = useAppNavigation();
  const addMessage = useAddMessage();
  const runAlone = useLock();
  const {consultantModeCustomer, setConsultantModeCustomer} = useGeneralState();
  const seller = useSelector(getAuthInfoState)?.customer;
  const {control, getValues, handleSubmit} = useForm<ClientForm>({
    mode: 'onChange',
    defaultValues: {telephone: '', email: ''},
  });
  const {isValid} = useFormState({control});
  /** No account has this number. */
  const [unknownNumber, setUnknownNumber] = useState<string>();

  /** Resolves with whether the checkout may go on. */
  const serve = async (found: ConsultantModeCustomer): Promise<boolean> => {
    const former = consultantModeCustomer;
    const client = {...found, latestOrder: getOrderId(store.getState()) ?? undefined};
    if (client.phone !== former?.phone) {
      const isCorrected = former !== null && isSameClient(former, client);
      // The codes of a cart that was begun after an order belong to the next client.
      const hasFormerCodes = former !== null && !isCorrected && former.latestOrder === client.latestOrder;
      if (hasFormerCodes && !(await removeFormerCodes())) {
        return false;
      }
      await forgetClient(isCorrected);
    }
    setConsultantModeCustomer(client);
    return true;
  };

  const openFirstStep = () => {
    if (currentCart() && navigation.isFocused()) {
      navigation.navigate(prepareFirstStep(), undefined);
    }
  };

  const goOnAsGuest = async ({telephone, email}: ClientForm) => {
    await setPhoneEmail(telephone, email);
    const client = {isGuest: true, phone: telephone, email, customerId: null, addresses: []};
    if (currentCart() && (await serve(client))) {
      openFirstStep();
    }
  };

  const goOnWith = async ({customer, addresses = []}: FoundClient, telephone: string) => {
    const email = customer?.email ?? '';
    const customerId = customer?.id ?? null;
    if (await serve({isGuest: false, phone: telephone, email, customerId, addresses})) {
      await setPhoneEmail(telephone, email);
      openFirstStep();
    }
  };

  const explain = (error: unknown, telephone: string) => {
    if (hasStatus(error, NOT_FOUND_STATUS_CODE)) {
      setUnknownNumber(telephone);
      addMessage(
        'Contul clientului nu a fost gasit. Verificati numarul de telefon sau continuati procesul pentru a crea un cont.',
      );
    } else {
      addMessage(failureMessage(error) ?? 'A aparut o eroare', 'error');
    }
  };

  const search = async ({telephone}: ClientForm) => {
    /** The number has changed or the consultant has signed out. */
    const isOutdated = () =>
      getValues('telephone') !== telephone || getAuthInfoState(store.getState())?.customer.id !== seller?.id;
    try {
      const client = await findClient(telephone, seller);
      if (!isOutdated()) {
        await goOnWith(client, telephone);
      }
    } catch (error) {
      if (!isOutdated()) {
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
