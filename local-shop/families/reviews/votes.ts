import {refuse} from '../../core/refusals';

interface Voters {
  upvoters: number[];
  downvoters: number[];
}

/** `{upvotes: 1}` votes, `{upvotes: -1}` takes the vote back; a second vote the same way changes nothing. */
export function vote(
  subject: Voters,
  customerId: number,
  direction: 'up' | 'down',
  body: Record<string, unknown>,
) {
  const step = body[`${direction}votes`];
  if (step !== 1 && step !== -1) {
    throw refuse(400, `"${direction}votes" must be 1 or -1.`);
  }
  const voters = direction === 'up' ? subject.upvoters : subject.downvoters;
  const position = voters.indexOf(customerId);
  if (step === 1 && position < 0) {
    voters.push(customerId);
  } else if (step === -1 && position >= 0) {
    voters.splice(position, 1);
  }
}
