/*
 * Asks the backend whether to prompt for a rating and puts the answer into the store as a flag.
 * Only a positive answer or a refusal because of an earlier rating changes the flag.
 */
import {isAxiosError} from 'axios';

import {hasStatus} from '@/gateway/hasStatus';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {ErrorBody} from '@/models/common';
import {setVisibleReviewAppModal} from '@/state/general/actions';
import {store} from '@/state/store';

const ALREADY_RATED = 409;
/**
 * Compared as a whole, so any change of the backend's wording ends the match.
 */
const ALREADY_RATED_MESSAGE = 'Ai plasat deja o recenzie.';

const isAlreadyRated = (error: unknown) =>
  hasStatus(error, ALREADY_RATED) ||
  (isAxiosError<ErrorBody>(error) && error.response?.data?.message === ALREADY_RATED_MESSAGE);

/** Requests whether the customer should be asked for a rating. If the request fails, there is no prompt. */
export async function checkRatingEligibility() {
  try {
    const {data} = await orvikAxiosInstance.get<{is_eligible?: boolean}>(
      '/review/mobile_app_reviews/eligible_post',
    );
    // A missing field counts as not eligible.
    if (data.is_eligible === true) {
      store.dispatch(setVisibleReviewAppModal(true));
    }
  } catch (error) {
    // Other errors end here and leave the flag as it was.
    if (isAlreadyRated(error)) {
      store.dispatch(setVisibleReviewAppModal(false));
    }
  }
}
