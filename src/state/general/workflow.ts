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

/** A shopper waits no longer for a shop that doesn't answer; what comes later still counts. */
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
 * Opens the interface once the customer and the campaign have been asked for, however that went, or after some seconds.
 * None of the workers started here lets a failure out: it would end this one and keep the gate shut.
 */
export function* loadStartUpData({payload: {afterMaintenance}}: ReturnType<typeof actions.loadStartUpData>) {
  // The wait begins before the checks do, so that none can finish unnoticed.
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
