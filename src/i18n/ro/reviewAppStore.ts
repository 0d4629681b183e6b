/*
 * Romanian texts that ask for a rating and thank for it.
 */
import {brandWord} from '../editionWords';

/**
 * `feedbackText` only thanks; `feedbackText_2` also invites a written review.
 */
export const reviewAppStore = {
  title: `Acorda un rating aplicatiei ${brandWord}`,
  input: 'Trimite-ne feedbackul tau',
  feedbackText: `Multumim pentru rating-ul acordat aplicatiei ${brandWord}`,
  feedbackText_2: 'Multumim pentru rating-ul acordat! Te invitam sa ne scrii si o recenzie!',
} as const;
