/*
 * Reads the current campaign into the store and decides whether its takeover is pending. The
 * watcher at the end hands each check action to the worker, which fetches first and then reads the
 * campaign back from the store, because the fetch only dispatches its outcome and returns nothing.
 * The general slice holds the time of the last check and the slugs that the decision compares.
 */
import {call, put, select} from 'typed-redux-saga';

import {INACTIVE_CAMPAIGN_STATUSCODE} from '@/constants/constants';
import {hasStatus} from '@/gateway/hasStatus';

import {setTakeoverState} from '../general/actions';
import type {checkTakeoverState} from '../general/actions';
import {logFailure} from '../logFailure';
import {getPromotionCampaignInfoState, getTakeoverState} from '../selectors';
import {watchLatest} from '../watchLatest';
import {checkPromotionTakeoverFinish, getPromotionFail, getPromotionSuccess} from './actions';
import {CURRENT_CAMPAIGN_PATH, retrievePromotion} from './retrievePromotion';
import {CHECK_PROMOTION_TAKEOVER} from './types';

/**
 * In milliseconds. An unforced check 59 seconds after the last one skips the request; one after 61
 * seconds repeats it.
 */
const TIME_BETWEEN_CHECKS = 60_000;

function* fetchPromotion() {
  try {
    const {data} = yield* call(retrievePromotion, CURRENT_CAMPAIGN_PATH);
    yield* put(getPromotionSuccess(data));
  } catch (error) {
    const hasEnded = hasStatus(error, INACTIVE_CAMPAIGN_STATUSCODE);
    if (!hasEnded) {
      logFailure('The campaign could not be read', error);
    }
    // Says whether the campaign has ended or the read has failed for another reason; only the
    // latter is logged.
    yield* put(getPromotionFail(hasEnded));
  }
}

/** Checks whether a campaign should open instead of home: once after each start, then for each new campaign. */
export function* checkPromotionTakeover({payload: forced}: ReturnType<typeof checkTakeoverState>) {
  const {lastTakeoverCheck, lastTakeoverSlug} = yield* select(getTakeoverState);
  if (forced || !lastTakeoverCheck || Date.now() - lastTakeoverCheck > TIME_BETWEEN_CHECKS) {
    yield* fetchPromotion();
    const campaign = yield* select(getPromotionCampaignInfoState);
    // With "a" as the last slug, campaign "a" is pending only if the check is forced, while
    // campaign "b" is pending either way.
    const isPending = campaign?.mobile_takeover && (forced || campaign.slug !== lastTakeoverSlug);
    // Failed reads arrive here too, because `fetchPromotion` catches its errors. The time is
    // therefore renewed after a failure as well.
    yield* put(
      setTakeoverState({
        lastTakeoverCheck: Date.now(),
        pendingTakeoverSlug: isPending ? campaign.slug : null,
      }),
    );
  }
  // Also sent when the check was skipped, so that the finish follows in both cases.
  yield* put(checkPromotionTakeoverFinish());
}

export const checkPromotionTakeoverStart = watchLatest(CHECK_PROMOTION_TAKEOVER, checkPromotionTakeover);
