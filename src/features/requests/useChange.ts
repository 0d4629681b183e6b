import {useIsMutating, useMutation, useMutationState} from '@tanstack/react-query';
import {useId} from 'react';

import {addMessage, removeMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {isUnanswered} from '@/gateway/isUnanswered';
import {t} from '@/i18n';
import {loadingFinish} from '@/state/general/actions';
import {customerSession} from '@/state/session/customerRequests';
import {store} from '@/state/store';

import {refreshAnswers} from './refreshAnswers';
import {requestCache} from './requestCache';
import {sendSurely} from './sendSurely';
import {showFailure} from './showFailure';
import type {RequestKey} from './useRequestKey';

export interface ChangeOptions<Input, Answer, Found = Answer> {
  /** Keys of the answers that the change makes old. They are requested again, also after a refusal. */
  refreshes?: readonly RequestKey[];
  /** Check `navigation.isFocused()` before opening a screen: the shopper may have left this one. */
  onDone?: (answer: Answer | Found, input: Input) => void;
  /** The message when the backend gives none. */
  failure?: string;
  /** Instead of that message, after a refusal. A lost connection is reported here. */
  onFailure?: (error: unknown, input: Input) => void;
  /**
   * Requests whether the backend has made the change: null if it hasn't; rejects if that can't be told. Used when the
   * response was lost, so that nobody orders, returns or reserves twice, and after a refusal, because browsers repeat
   * requests and the first one may have succeeded. See `addsTo` and `isChanged`.
   */
  findAnswer?: (input: Input, isRefused?: boolean) => Promise<Found | null>;
  /** Locks the same change everywhere, also in a sheet that is closed and opened again. */
  key?: RequestKey;
}

/** Whether a change with this key is being sent, for buttons elsewhere that would begin the same change. */
export const useIsChanging = (key: RequestKey) =>
  useIsMutating({mutationKey: key, exact: true}, requestCache) > 0;

const MAY_BE_DONE =
  'Nu am primit raspunsul la cererea ta. Este posibil sa fi fost inregistrata, asa ca verifica inainte de a incerca din nou.';

const FAILURE = t('myAccount:returnProducts:errorMessage');

/** The connection may be lost for long, so the app-wide loader must not block the app. */
function onWaiting() {
  store.dispatch(loadingFinish());
  addMessage(MAY_BE_DONE, 'info');
}

const showNotDone = () =>
  addMessage('Conexiunea s-a intrerupt, iar cererea ta nu a fost inregistrata. Te rugam sa incerci din nou.');

/**
 * Sends what a button changes. Further presses are ignored until the answer is there and the mounted screens show the
 * new state. Nothing is reported to somebody who has signed out meanwhile.
 */
export function useChange<Input = void, Answer = unknown, Found = Answer>(
  send: (input: Input) => Promise<Answer>,
  options: ChangeOptions<Input, Answer, Found> = {},
) {
  const {refreshes = [], onDone, failure = FAILURE, onFailure, findAnswer, key} = options;
  const ownId = useId();
  const mutationKey = key ?? [ownId];
  const filters = {mutationKey, exact: true};

  const change = async (input: Input): Promise<boolean> => {
    const session = customerSession();
    const isWanted = () => session === customerSession();
    const outcome = await sendSurely(
      () => send(input),
      findAnswer && {find: isRefused => findAnswer(input, isRefused), onWaiting, isWanted},
    );
    const isDone = 'answer' in outcome;
    removeMessage(MAY_BE_DONE);
    if (isWanted()) {
      if (isDone) {
        onDone?.(outcome.answer, input);
      } else if (outcome.mayBeDone) {
        addMessage(MAY_BE_DONE, 'info');
      } else if (isUnanswered(outcome.error)) {
        showNotDone();
      } else if (onFailure) {
        onFailure(outcome.error, input);
      } else {
        showFailure(outcome.error, failure);
      }
    }
    await refreshAnswers(refreshes);
    return isDone;
  };

  const {mutateAsync} = useMutation({mutationKey, mutationFn: change}, requestCache);
  const pending = useMutationState(
    {filters: {...filters, status: 'pending'}, select: ({state}) => ({input: state.variables as Input})},
    requestCache,
  );
  return {
    /** Resolves to whether the backend has made the change. */
    send: async (input: Input) => requestCache.isMutating(filters) === 0 && (await mutateAsync(input)),
    isBusy: pending.length > 0,
    /** What is being sent: tells which row of a list is busy. */
    busyWith: pending[0]?.input,
  };
}
