import {isAxiosError} from 'axios';

import {fetchRestoreSaveItems} from '@/features/cart/changes/savedItems';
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

const CUSTOMER_PATH = 'customer-management/customer';

/** Sent off: nobody waits for the answer, and a failure concerns nobody. */
const tellBackend = (change: object) =>
  void orvikAxiosInstance.put(CUSTOMER_PATH, change).catch(() => undefined);

export const reportAppActivity = () => tellBackend({version: deviceInfo.appVersion, mobile_app_active: true});

/** Tells the backend where the customer's push notifications go, and whether they are wanted. */
async function getPushNotificationId() {
  try {
    const token = await readCustomerToken();
    const {id, isOptedIn} = await pushSdk.getSubscription();
    if (id && token) {
      tellBackend({push_notification_enabled: isOptedIn, push_notification_id: id});
    }
  } catch (error) {
    logFailure('The push subscription is not known', error);
  }
}

/** Ties the device's push notifications to the customer. */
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

/** Tells the services around the app who the customer is. */
function introduceCustomer(customer: Customer) {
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

/** Requests carry the customer's token already. So that the app doesn't take the customer for a guest, it asks again. */
async function readCustomerOnceReachable() {
  await untilReachable();
  store.dispatch(initSession());
  store.dispatch(updateCartStart());
}

/** Answers nothing when the customer can't be read; the token stays, and a later attempt may succeed. */
async function readCustomer(): Promise<Customer | undefined> {
  try {
    const {data} = await orvikAxiosInstance.get<{customer?: Customer}>(`/${CUSTOMER_PATH}`);
    return data.customer;
  } catch (error) {
    logFailure('The customer could not be read after the sign-in', error);
    if (isAxiosError(error) && !error.response) {
      void readCustomerOnceReachable();
    }
  }
}

/** What the app does once a sign-in has brought a customer token, and that token is stored. */
export function useUser() {
  const dispatch = useAppDispatch();
  const {commonEventParams} = useFirebaseEvents();

  /** Screens that wait for a signed-in customer respond to this. */
  const enter = (customer: Customer) => {
    dispatch(setUserInformation({customer}));
    dispatch(handleLoggedData({customer}));
  };

  return {
    getPushNotificationId,
    setOneSignalInformations,

    /** Signs the customer in and brings the whole app up to date. Never fails; answers whom it signed in. */
    getCustomer: async (): Promise<Customer | undefined> => {
      const customer = await readCustomer();
      if (customer) {
        introduceCustomer(customer);
        dispatch(setCartLoading(true));
        reportAppActivity();
        reportSignIn(customer, commonEventParams(undefined, 'my-account'));
        dispatch(updateCartStart());
        void fetchRestoreSaveItems();
        enter(customer);
      }
      return customer;
    },

    /** The same at the checkout, which reads the cart and the addresses itself. */
    getCustomerAtCheckout: async (): Promise<Customer | undefined> => {
      const customer = await readCustomer();
      if (customer) {
        introduceCustomer(customer);
        reportSignIn(customer, commonEventParams(undefined, 'my-account'));
        enter(customer);
      }
      return customer;
    },
  };
}
