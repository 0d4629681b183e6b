import {AxiosError, isAxiosError} from 'axios';

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {fetchRestoreSaveItems} from '@/features/cart/changes/savedItems';
import {showFailure} from '@/features/requests/showFailure';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {untilReachable} from '@/gateway/reachability';
import {Services} from '@/gateway/services/Services';
import {readCustomerToken} from '@/gateway/storedTokens';
import type {Customer} from '@/models/customer';
import {analyticsSdk} from '@/platform/analyticsSdk';
import {deviceInfo} from '@/platform/deviceInfo';
import {pushSdk} from '@/platform/pushSdk';
import {setCartLoading, updateCartStart} from '@/state/cart/actions';
import {logFailure} from '@/state/logFailure';
import {handleLoggedData, initSession, setUserInformation} from '@/state/session/actions';
import {store} from '@/state/store';
import {useAppDispatch} from '@/state/storeHooks';
import type {CommonEventParams} from '@/tracking/commonEventParams';
import {trackLogin} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

import {loadCustomer} from './loadCustomer';

const FAILURE = 'Datele contului tau nu au putut fi incarcate. Te rugam sa reincerci.';

/** Not awaited; failures are ignored. */
const updateCustomerRecord = (change: object) =>
  void orvikAxiosInstance.put('customer-management/customer', change).catch(() => undefined);

export const reportAppActivity = () =>
  updateCustomerRecord({version: deviceInfo.appVersion, mobile_app_active: true});

/** Sends the device's push id and the customer's push setting to the backend. */
async function getPushNotificationId() {
  try {
    const token = await readCustomerToken();
    const {id, isOptedIn} = await pushSdk.getSubscription();
    if (id && token) {
      updateCustomerRecord({push_notification_enabled: isOptedIn, push_notification_id: id});
    }
  } catch (error) {
    logFailure('The push subscription is not known', error);
  }
}

/** Links the device's push notifications to the customer. */
function setOneSignalInformations(customer: Customer) {
  const mainGuid = customer.guids?.find(({is_main}) => is_main)?.guid;
  pushSdk.signIn(String(mainGuid ?? customer.id));
  const tags = {
    phone: customer.telephone,
    email: customer.email,
    first_name: customer.first_name,
    last_name: customer.last_name,
  };
  Object.entries(tags).forEach(([key, value]) => value && pushSdk.addTag(key, value));
}

/** Identifies the customer in analytics and other services. */
function identifyCustomer(customer: Customer) {
  analyticsSdk
    .setUserId(String(customer.id))
    .catch(error => logFailure('Analytics was not told who the customer is', error));
  void getPushNotificationId();
  setOneSignalInformations(customer);
}

function reportSignIn({id}: Customer, common: CommonEventParams) {
  trackLogin('email', common);
  Services.analyticsService?.logEvent('login', {user_id: id});
}

/** The token is already in use, so the customer must not be treated as a guest: retries when online. */
async function readCustomerOnceReachable() {
  await untilReachable(readCustomer);
  store.dispatch(initSession());
  store.dispatch(updateCartStart());
}

/** Resolves with undefined if the customer can't be loaded. The token is kept for a later attempt. */
async function readCustomer(): Promise<Customer | undefined> {
  try {
    const customer = await loadCustomer();
    if (!customer) {
      addMessage(FAILURE);
    }
    return customer;
  } catch (error) {
    logFailure('The customer could not be read after the sign-in', error);
    const isLost = isAxiosError(error) && !error.response;
    if (isLost) {
      void readCustomerOnceReachable();
    }
    // Whoever has waited until the time limit is told so.
    if (!isLost || error.code === AxiosError.ECONNABORTED) {
      showFailure(error, FAILURE);
    }
  }
}

/** The steps after a sign-in, once the customer's token is stored. */
export function useUser() {
  const dispatch = useAppDispatch();
  const {commonEventParams} = useFirebaseEvents();

  /** Screens that wait for a sign-in listen to this. */
  const enter = (customer: Customer) => {
    dispatch(setUserInformation({customer}));
    dispatch(handleLoggedData({customer}));
  };

  return {
    getPushNotificationId,
    setOneSignalInformations,

    /** Loads the customer's data into the store. Never rejects; resolves with the customer, if loaded. */
    getCustomer: async (): Promise<Customer | undefined> => {
      const customer = await readCustomer();
      if (customer) {
        identifyCustomer(customer);
        dispatch(setCartLoading(true));
        reportAppActivity();
        reportSignIn(customer, commonEventParams(undefined, 'my-account'));
        dispatch(updateCartStart());
        void fetchRestoreSaveItems();
        enter(customer);
      }
      return customer;
    },

    /** The same for the checkout, which loads cart and addresses itself. */
    getCustomerAtCheckout: async (): Promise<Customer | undefined> => {
      const customer = await readCustomer();
      if (customer) {
        identifyCustomer(customer);
        reportSignIn(customer, commonEventParams(undefined, 'my-account'));
        enter(customer);
      }
      return customer;
    },

    /** The same for a reservation in a store, which isn't reported as a visit of the account. */
    getCustomerAtReservation: async (): Promise<Customer | undefined> => {
      const customer = await readCustomer();
      if (customer) {
        dispatch(updateCartStart());
        enter(customer);
      }
      return customer;
    },
  };
}
