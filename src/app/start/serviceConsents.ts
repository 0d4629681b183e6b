/*
 * Passes the customer's consent answers on to push, social, analytics and crash reporting.
 * startConsents configures the consent platform, takes the stored answer or asks for a new one,
 * and applyConsents sends each status to its entry in SERVICES. Editions without the consent
 * platform skip the question. isAnswerKnown remembers that an answer arrived, and
 * applyConsentsAgain relies on it.
 */
import {Appearance} from 'react-native';

import {isKeldaEdition, isStageBuild} from '@/config/buildSettings';
import {editionConfig} from '@/config/editionConfig';
import {Services} from '@/gateway/services/Services';
import {consentPlatform} from '@/platform/consent';
import {consentTemplates} from '@/platform/consent/templates';
import type {ConsentStyle, ServiceConsent} from '@/platform/consent/types';
import {crashReporter} from '@/platform/crashReporter';
import {pushSdk} from '@/platform/pushSdk';
import {socialSdk} from '@/platform/socialSdk';
import {fonts} from '@/theme/fonts';
import {darkThemeStyles, themeStyles} from '@/theme/palettes';

const {featureFlags} = editionConfig;

function applyAnalyticsConsent(isGranted: boolean) {
  // The Kelda edition's stage build holds analytics back even when its flag is on. Consent can't
  // override either condition.
  const isHeldBack = !featureFlags.analytics || (isKeldaEdition && isStageBuild);
  void Services.analyticsService.enableAnalytics(isGranted && !isHeldBack);
}

/** What each outside service does with the customer's answer. */
const SERVICES: Record<string, (isGranted: boolean) => void> = {
  [consentTemplates.push]: isGranted => pushSdk.setConsentGiven(isGranted),
  // Needs both the customer's yes and the edition's flag.
  [consentTemplates.socialAds]: isGranted => socialSdk.setConsent(isGranted && featureFlags.facebookSdk),
  [consentTemplates.analytics]: applyAnalyticsConsent,
  [consentTemplates.crashReports]: isGranted => crashReporter.setEnabled(isGranted),
};

export function applyConsents(consents: ServiceConsent[]) {
  for (const {templateId, status} of consents) {
    // Templates without an entry are skipped. Checking own keys also keeps inherited names such as
    // toString from being called as services.
    if (Object.hasOwn(SERVICES, templateId)) {
      SERVICES[templateId](status);
    }
  }
}

/** The system's colour scheme decides here, not the appearance chosen in the app. */
function consentStyle(): ConsentStyle {
  const isDark = Appearance.getColorScheme() === 'dark';
  const colors = isDark ? darkThemeStyles : themeStyles;
  return {
    textColor: colors.textColor,
    backgroundColor: colors.bgColor,
    secondaryBackgroundColor: (isDark && colors.primaryBlack) || colors.bgColor,
    linkColor: colors.primaryColor,
    borderColor: colors.divider,
    regularFont: fonts.regularFont,
    boldFont: fonts.mediumBoldFont,
  };
}

let isAnswerKnown = false;

/** Every service that needs consent stays off until this has an answer. */
async function applyStoredOrNewConsents() {
  const {shouldCollectConsent, consents} = await consentPlatform.getStatus();
  // The first layer is shown only when an answer has to be collected; otherwise the stored
  // consents apply without a question.
  const answer = shouldCollectConsent ? await consentPlatform.showFirstLayer(consentStyle()) : consents;
  // Stays false if reading the status or showing the layer fails, and applyConsentsAgain then does
  // nothing.
  isAnswerKnown = true;
  applyConsents(answer);
}

export function startConsents() {
  if (featureFlags.userCentrics) {
    consentPlatform.configure();
    // On failure no consents are applied, and the start of the app goes on.
    applyStoredOrNewConsents().catch(() => undefined);
  } else if (isKeldaEdition && !isStageBuild) {
    void Services.analyticsService.enableAnalytics(true);
    crashReporter.setEnabled(true);
  }
}

/** After a restart the services run on, but the new store doesn't know what was allowed. */
export function applyConsentsAgain() {
  if (isAnswerKnown) {
    // Reads the consents afresh instead of keeping a copy, so a later change of mind counts too.
    consentPlatform.getConsents().then(applyConsents, () => undefined);
  }
}
