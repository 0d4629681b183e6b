import {useState} from 'react';
import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {VoteEnum} from '@/constants/enums';
import {useLock} from '@/features/requests/useLock';
import type {Direction} from '@/gateway/services/ReviewService';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import type {ProductReview} from '@/models/reviews';
import {logFailure} from '@/state/logFailure';
import {getAuthInfoState} from '@/state/selectors';

import {useRequireCustomer} from '../useRequireCustomer';

const MARKS = {up: VoteEnum.upVote, down: VoteEnum.downVote};
const OPPOSITE = {up: 'down', down: 'up'} as const;

function voteOf({community}: ProductReview, customerId: Id | undefined): VoteEnum | undefined {
  if (!community || customerId === undefined) {
    return undefined;
  }
  const {customers_upvoting: up, customers_downvoting: down} = community;
  return up.includes(customerId) ? MARKS.up : down.includes(customerId) ? MARKS.down : undefined;
}

const countsOf = ({community}: ProductReview) => ({
  up: community?.upvotes ?? 0,
  down: community?.downvotes ?? 0,
});

/** The customer's vote on a review. It stays selected even if the request fails. */
export function useReviewVote(review: ProductReview) {
  const customerId = useSelector(getAuthInfoState)?.customer?.id;
  const requireCustomer = useRequireCustomer();
  const addMessage = useAddMessage();
  const lock = useLock();
  const [mark, setMark] = useState(() => voteOf(review, customerId));
  const [counts, setCounts] = useState(() => countsOf(review));
  const [source, setSource] = useState({review, customerId});

  // A reloaded review replaces the local vote, unless it doesn't include that vote yet.
  if (source.review !== review || source.customerId !== customerId) {
    const ownMark = source.customerId === customerId ? mark : undefined;
    setSource({review, customerId});
    setMark(voteOf(review, customerId) ?? ownMark);
    setCounts(countsOf(review));
  }

  const vote = async (direction: Direction) => {
    const customer = requireCustomer({message: t('product:noAccountWarningReviewVote')});
    if (!customer || mark === MARKS[direction]) {
      return;
    }
    setMark(MARKS[direction]);
    if (mark) {
      await Services.reviewService
        .voteReview(review._id, OPPOSITE[direction], customer.id, -1)
        .catch(error => logFailure('The vote could not be taken back', error));
    }
    try {
      const {data} = await Services.reviewService.voteReview(review._id, direction, customer.id);
      if (data.community) {
        setCounts({up: data.community.upvotes, down: data.community.downvotes});
      }
      addMessage(t('product:vote'), 'success');
    } catch (error) {
      logFailure('The vote could not be cast', error);
    }
  };

  const sideOf = (direction: Direction) => ({
    count: counts[direction],
    isChosen: mark === MARKS[direction],
    onPress: () => void lock(() => vote(direction)),
  });
  return {up: sideOf('up'), down: sideOf('down')};
}
