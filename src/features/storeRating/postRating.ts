import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {socialSdk} from '@/platform/socialSdk';
import {getOrderId} from '@/state/selectors';
import {store} from '@/state/store';

/** Sends the rating once. Failures are ignored. */
export function postRating(rating: number, body: string) {
  const orderIncrementId = getOrderId(store.getState());
  orvikAxiosInstance
    .post('/review/mobile_app_reviews', {body, rating, orderIncrementId})
    .catch(() => undefined);
  socialSdk.logEvent('Rated');
}
