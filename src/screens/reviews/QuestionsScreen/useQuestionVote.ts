import {useState} from 'react';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useLock} from '@/features/requests/useLock';
import {useRequireCustomer} from '@/features/reviews/useRequireCustomer';
import type {Direction} from '@/gateway/services/ReviewService';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import type {ProductQuestion} from '@/models/reviews';
import {logFailure} from '@/state/logFailure';

/** The customer's votes on a question. They stay selected even if the request fails. */
export function useQuestionVote(question: ProductQuestion, userId: Id | undefined) {
  const requireCustomer = useRequireCustomer();
  const addMessage = useAddMessage();
  const voteLock = useLock();
  const tickLock = useLock();
  const [vote, setVote] = useState<Direction>();
  const [isTicked, setIsTicked] = useState(false);
  const includesUser = (ids: Id[] = []) => userId !== undefined && ids.includes(userId);

  const cast = async (direction: Direction) => {
    if (!requireCustomer({message: t('product:questions:noAccountQuestionWarningVote')})) {
      return;
    }
    setVote(direction);
    try {
      await Services.reviewService.voteQuestion(question._id, direction);
      addMessage(t('product:vote'), 'success');
    } catch (error) {
      logFailure('The vote could not be cast', error);
    }
  };

  const tick = async () => {
    const customer = requireCustomer({message: t('product:questions:noAccountQuestionWarningVote')});
    if (!customer) {
      return;
    }
    try {
      await Services.reviewService.markSameQuestion(question._id, customer.id);
      setIsTicked(true);
      addMessage(t('product:vote'), 'success');
    } catch (error) {
      logFailure('The question could not be shared', error);
    }
  };

  const sideOf = (direction: Direction, count: number, voters: Id[] | undefined) => {
    const isChosen = vote === direction || includesUser(voters);
    return {
      count: vote === direction ? count + 1 : count,
      isChosen,
      isDisabled: isChosen,
      onPress: () => void voteLock(() => cast(direction)),
    };
  };

  return {
    up: sideOf('up', question.community.upvotes, question.customers_upvoting),
    down: sideOf('down', question.community.downvotes, question.customers_downvoting),
    hasSameQuestion: isTicked || includesUser(question.customers_sameQuestion),
    markSameQuestion: () => void tickLock(tick),
  };
}
