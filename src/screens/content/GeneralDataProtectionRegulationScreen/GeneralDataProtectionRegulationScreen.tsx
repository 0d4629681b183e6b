import {ContentPage} from '@/features/content/ContentPage';
import {t} from '@/i18n';

export const GeneralDataProtectionRegulationScreen = () => (
  <ContentPage title={t('register:gdpr')} pagePath="protectia-datelor-caracter-personal" />
);
