/** The outside services that ask for consent, by the ids that the consent platform gave them. */
export const consentTemplates = {
  push: '_MHCfDvtm',
  analytics: 'gsMym3xBT',
  socialAds: 'wkt7IGW_v',
  crashReports: 'yV6cYHZSI',
} as const;
