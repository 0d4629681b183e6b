import {all, call, delay, fork, join, put, race, take} from 'typed-redux-saga';

import {deviceStorage} from '@/platform/storage';

import {getHomeDataStart} from '../home/actions';
import {logFailure} from '../logFailure';
import {CHECK_PROMOTION_TAKEOVER_FINISH} from '../promotion/types';
import {checkPromotionTakeover} from '../promotion/workflow';
import {initSession} from '../session/actions';
import {INIT_SESSION_FINISH} from '../session/types';
import {watchLatest} from '../watchLatest';
import {checkTakeoverState, setStartupState} from './actions';
import type * as actions from './actions';
import {loadLocalData} from './localData';
import {LOAD_START_UP_DATA_START} from './types';

/** Maximum wait for the initial checks. Later responses are still used. */
const LONGEST_WAIT = 6000; // ms

function* checksFinished() {
  yield* all([take(INIT_SESSION_FINISH), take(CHECK_PROMOTION_TAKEOVER_FINISH)]);
}

async function isWelcomeDue() {
  try {
    return !(await deviceStorage.getItem('welcome-presented'));
  } catch (error) {
    logFailure('Whether the welcome was shown is unknown', error);
    return false;
  }
}

/**
 * Shows the app when the requests for customer and campaign have finished or failed, or after a few seconds. The sagas
 * forked here must catch their errors, which would otherwise cancel this one.
 */
export function* loadStartUpData({payload: {afterMaintenance}}: ReturnType<typeof actions.loadStartUpData>) {
  // Starts listening before the checks start, so that no result is missed.
  const checks = yield* fork(checksFinished);
  yield* put(getHomeDataStart());
  yield* put(initSession());
  yield* fork(checkPromotionTakeover, checkTakeoverState(true));
  yield* fork(loadLocalData);
  yield* race({finished: join(checks), late: delay(LONGEST_WAIT)});

  const showWelcome = yield* call(isWelcomeDue);
  yield* put(setStartupState({isReady: true, showWelcome, afterMaintenance}));
}

export const loadStartUpDataStart = watchLatest(LOAD_START_UP_DATA_START, loadStartUpData);
