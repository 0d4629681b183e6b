/*
 * Keeps the consents in the browser itself: ask opens a layer with the answers in force, waits
 * until it is closed, and stores what it was closed with.
 */
import {notePlatformCall} from '@/platform/platformCalls';

import {showLayer} from './openLayer';
import {answerAll, readConsents, saveConsents} from './storedConsents';
import type {ConsentPlatform, ConsentStyle, ServiceConsent} from './types';

export {ConsentSheetHost} from './ConsentSheetHost';
export type {ConsentStyle, ServiceConsent} from './types';

const getConsents = async (): Promise<ServiceConsent[]> => (await readConsents()) ?? answerAll(false);

async function ask(isFirst: boolean, style: ConsentStyle): Promise<ServiceConsent[]> {
  const consents = await showLayer({isFirst, style, consents: await getConsents()});
  // Stored before the caller gets the answers, so that a getStatus after them no longer asks for
  // consent.
  await saveConsents(consents);
  notePlatformCall('consent', 'saveConsents', consents);
  return consents;
}

export const consentPlatform: ConsentPlatform = {
  configure: () => undefined,
  // A stored refusal of everything is an answer as well; only a missing one raises the question.
  getStatus: async () => ({
    shouldCollectConsent: (await readConsents()) === undefined,
    consents: await getConsents(),
  }),
  getConsents,
  showFirstLayer: style => ask(true, style),
  showSecondLayer: style => ask(false, style),
};
