import {consentStyle} from '@/features/consent/consentStyle';
import {analyticsSdk} from '@/platform/analyticsSdk';
import {consentPlatform} from '@/platform/consent';
import {consentTemplates} from '@/platform/consent/templates';
import {pushSdk} from '@/platform/pushSdk';
import {logFailure} from '@/state/logFailure';

function applyPushConsent(isGranted: boolean) {
  if (!isGranted) {
    pushSdk.optOut();
  }
  pushSdk.setConsentGiven(isGranted);
}

async function applyAnalyticsConsent(isGranted: boolean) {
  await analyticsSdk.setConsent(isGranted);
  await analyticsSdk.setCollectionEnabled(isGranted);
}

/**
 * Shows the choice for each service again. Push notifications and analytics follow it at once, the other services from
 * the next start on. Resolves to whether push notifications are refused.
 */
export async function changeConsents(isDark: boolean): Promise<boolean> {
  const consents = await consentPlatform.showSecondLayer(consentStyle(isDark));
  const answerFor = (template: string) => consents.find(({templateId}) => templateId === template)?.status;

  const push = answerFor(consentTemplates.push);
  if (push !== undefined) {
    applyPushConsent(push);
  }
  const analytics = answerFor(consentTemplates.analytics);
  if (analytics !== undefined) {
    await applyAnalyticsConsent(analytics).catch(error =>
      logFailure('Analytics was not told of the consent', error),
    );
  }
  return push === false;
}
