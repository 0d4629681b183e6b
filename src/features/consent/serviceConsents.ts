import {Appearance} from 'react-native';

import {isKeldaEdition, isStageBuild} from '@/config/buildSettings';
import {editionConfig} from '@/config/editionConfig';
import {Services} from '@/gateway/services/Services';
import {consentPlatform} from '@/platform/consent';
import {consentTemplates} from '@/platform/consent/templates';
import type {ServiceConsent} from '@/platform/consent/types';
import {crashReporter} from '@/platform/crashReporter';
import {pushSdk} from '@/platform/pushSdk';
import {socialSdk} from '@/platform/socialSdk';

import {consentStyle} from './consentStyle';

const {featureFlags} = editionConfig;

function applyAnalyticsConsent(isGranted: boolean) {
  const isHeldBack = !featureFlags.analytics || (isKeldaEdition && isStageBuild);
  return Services.analyticsService.enableAnalytics(isGranted && !isHeldBack);
}

/** Applies the customer's consent to each service. */
const SERVICES: Record<string, (isGranted: boolean) => void | Promise<void>> = {
  [consentTemplates.push]: isGranted => pushSdk.setConsentGiven(isGranted),
  [consentTemplates.socialAds]: isGranted => socialSdk.setConsent(isGranted && featureFlags.facebookSdk),
  [consentTemplates.analytics]: applyAnalyticsConsent,
  [consentTemplates.crashReports]: isGranted => crashReporter.setEnabled(isGranted),
};

/** Resolves when all services have been updated. */
export async function applyConsents(consents: ServiceConsent[]) {
  const known = consents.filter(({templateId}) => Object.hasOwn(SERVICES, templateId));
  await Promise.all(known.map(({templateId, status}) => SERVICES[templateId](status)));
}

let reportConsents: () => void;

/** Resolves when the consents have been applied. Earlier analytics events are dropped. */
export const consentsApplied = new Promise<void>(resolve => {
  reportConsents = resolve;
});

let isAnswerKnown = false;

/** The first question comes before the app's own setting is known. */
const isSystemDark = () => Appearance.getColorScheme() === 'dark';

/** Services that require consent stay off until the customer has answered. */
async function applyStoredOrNewConsents() {
  const {shouldCollectConsent, consents} = await consentPlatform.getStatus();
  const answer = shouldCollectConsent
    ? await consentPlatform.showFirstLayer(consentStyle(isSystemDark()))
    : consents;
  isAnswerKnown = true;
  await applyConsents(answer);
}

export async function startConsents() {
  try {
    if (featureFlags.userCentrics) {
      consentPlatform.configure();
      await applyStoredOrNewConsents();
    } else if (isKeldaEdition && !isStageBuild) {
      crashReporter.setEnabled(true);
      await Services.analyticsService.enableAnalytics(true);
    }
    reportConsents();
  } catch (error) {
    console.warn('The consents are unknown, and the services stay off', error);
  }
}

/** After a restart the services are still running, but the new store lacks the consents. */
export function applyConsentsAgain() {
  if (isAnswerKnown) {
    consentPlatform.getConsents().then(applyConsents, () => undefined);
  }
}
