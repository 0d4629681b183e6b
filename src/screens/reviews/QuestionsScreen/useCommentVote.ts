import {useState} from 'react';
import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {showFailure} from '@/features/requests/showFailure';
import {useLock} from '@/features/requests/useLock';
import {useRequireCustomer} from '@/features/reviews/useRequireCustomer';
import type {Direction} from '@/gateway/services/ReviewService';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import type {QuestionComment, Votes} from '@/models/reviews';
import {logFailure} from '@/state/logFailure';
import {getAuthInfoState} from '@/state/selectors';

const OPPOSITE = {up: 'down', down: 'up'} as const;

const votersOf = (votes: Votes, direction: Direction) => votes[`customers_${direction}voting`];

/** Votes on a comment. `closeComments` closes the sheet with the comments. */
export function useCommentVote({_id, community}: QuestionComment, closeComments: () => void) {
  const customerId = useSelector(getAuthInfoState)?.customer?.id;
  const requireCustomer = useRequireCustomer();
  const addMessage = useAddMessage();
  const lock = useLock();
  const [votes, setVotes] = useState(community);

  const cast = async (direction: Direction) => {
    const customer = requireCustomer({
      message: t('product:noAccountWarningCommentVote'),
      beforeSignIn: closeComments,
    });
    if (!customer) {
      return;
    }
    const {reviewService} = Services;
    const opposite = OPPOSITE[direction];
    if (votersOf(votes, opposite).includes(customer.id)) {
      try {
        await reviewService.voteComment(_id, opposite, customer.id, -1);
      } catch (error) {
        logFailure('The vote could not be taken back', error);
        return;
      }
    }
    try {
      const {data} = await reviewService.voteComment(_id, direction, customer.id);
      setVotes(data.community ?? votes);
      addMessage(t('product:vote'), 'success', undefined, undefined, closeComments);
    } catch (error) {
      showFailure(error);
    }
  };

  const sideOf = (direction: Direction) => {
    const isChosen = customerId !== undefined && votersOf(votes, direction).includes(customerId);
    return {
      count: votes[`${direction}votes`],
      isChosen,
      isDisabled: isChosen,
      onPress: () => void lock(() => cast(direction)),
    };
  };
  return {up: sideOf('up'), down: sideOf('down')};
}
