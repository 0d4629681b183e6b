import Constants from 'expo-constants';

/**
 * The words that differ between the two brands' texts. They are read from the edition's file itself: in the
 * browser the build settings name the page's own host, which is no name to show to a shopper.
 */
const edition = Constants.expoConfig?.extra?.settings as
  {ENV_NAME: string; DOMAIN_BASE_URL: string} | undefined;

export const brandWord: string = edition?.ENV_NAME === 'Keldaro' ? 'Kelda' : 'Velmar';
export const webDomain: string = edition?.DOMAIN_BASE_URL ?? '';
