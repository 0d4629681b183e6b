import {call, put, select} from 'typed-redux-saga';

import {INACTIVE_CAMPAIGN_STATUSCODE} from '@/constants/constants';
import {hasStatus} from '@/gateway/hasStatus';

import {setTakeoverState} from '../general/actions';
import type {checkTakeoverState} from '../general/actions';
import {logFailure} from '../logFailure';
import {getPromotionCampaignInfoState, getTakeoverState} from '../selectors';
import {watchLatest} from '../watchLatest';
import {
  checkPromotionTakeoverFinish,
  getPromotionFail,
  getPromotionStart,
  getPromotionSuccess,
} from './actions';
import {retrievePromotion} from './retrievePromotion';
import {CHECK_PROMOTION_TAKEOVER, GET_PROMOTION_START} from './types';

const TIME_BETWEEN_CHECKS = 60_000;

export function* fetchPromotion({payload}: ReturnType<typeof getPromotionStart>) {
  try {
    const {data} = yield* call(retrievePromotion, payload);
    yield* put(getPromotionSuccess(data));
  } catch (error) {
    const hasEnded = hasStatus(error, INACTIVE_CAMPAIGN_STATUSCODE);
    if (!hasEnded) {
      logFailure('The campaign could not be read', error);
    }
    yield* put(getPromotionFail(hasEnded));
  }
}

/** Checks whether a campaign should open instead of home: once after each start, then for each new campaign. */
export function* checkPromotionTakeover({payload: forced}: ReturnType<typeof checkTakeoverState>) {
  const {lastTakeoverCheck, lastTakeoverSlug} = yield* select(getTakeoverState);
  if (forced || !lastTakeoverCheck || Date.now() - lastTakeoverCheck > TIME_BETWEEN_CHECKS) {
    yield* fetchPromotion(getPromotionStart());
    const campaign = yield* select(getPromotionCampaignInfoState);
    const isPending = campaign?.mobile_takeover && (forced || campaign.slug !== lastTakeoverSlug);
    yield* put(
      setTakeoverState({
        lastTakeoverCheck: Date.now(),
        pendingTakeoverSlug: isPending ? campaign.slug : null,
      }),
    );
  }
  yield* put(checkPromotionTakeoverFinish());
}

export const fetchPromotionStart = watchLatest(GET_PROMOTION_START, fetchPromotion);
export const checkPromotionTakeoverStart = watchLatest(CHECK_PROMOTION_TAKEOVER, checkPromotionTakeover);
