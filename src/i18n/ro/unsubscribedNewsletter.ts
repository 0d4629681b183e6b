/*
 * Romanian texts for leaving the newsletter, from the prompt to the outcome.
 */
import {brandWord} from '../editionWords';

/**
 * Only `successMessage` names the brand; the title speaks of "our" newsletter.
 */
export const unsubscribedNewsletter = {
  title: 'Dezaboneaza-te de la Newsletter-ul nostru',
  buttons: {
    confirm: 'Dezaboneaza-te',
    close: 'Inchide',
  },
  successMessage: `Te-ai dezabonat cu succes de la newsletter-ul ${brandWord}.`,
  errorMessage: 'Cerere de dezabonare invalida!',
  insertEmailAddress: 'Introdu adresa de email',
} as const;
