/*
 * Runs the rating check against a scripted gateway and compares the flag that it leaves in the
 * store. True asks for a rating, false records that there is one already, and null means that the
 * check changed nothing.
 */
import {createAppStore} from '@/state/store';
import {scriptGateway} from '@/testing/scriptedGateway';

import {checkRatingEligibility} from './checkRatingEligibility';

const ELIGIBLE = 'GET review/mobile_app_reviews/eligible_post';

test.each<[string, number, object, boolean | null]>([
  ['eligible', 200, {is_eligible: true}, true],
  ['not eligible', 200, {is_eligible: false}, null],
  ['refused because of an earlier rating', 409, {}, false],
  ['refused with the text for an earlier rating', 400, {message: 'Ai plasat deja o recenzie.'}, false],
  ['failed', 500, {}, null],
])('the rating prompt follows the backend’s answer: %s', async (_, status, body, asked) => {
  const gateway = scriptGateway({[ELIGIBLE]: body});
  if (status !== 200) {
    gateway.fail(ELIGIBLE, status, body);
  }
  // Has to come before the check, whose result is read from this store.
  const store = createAppStore();
  await checkRatingEligibility();
  expect(store.getState().generalInfo.showReviewApp).toBe(asked);
});
