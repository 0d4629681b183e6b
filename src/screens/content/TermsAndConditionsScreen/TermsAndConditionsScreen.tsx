/*
 * Shows the shop's terms page under a translated title.
 */
import {ContentPage} from '@/features/content/ContentPage';
import {t} from '@/i18n';

export const TermsAndConditionsScreen = () => (
  <ContentPage title={t('register:termsAndConditions')} pagePath="termeni-conditii" />
);
