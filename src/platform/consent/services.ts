import {consentTemplates} from './templates';

/** What the consent sheet says about each service. */
export const SERVICES = [
  {
    templateId: consentTemplates.push,
    name: 'Notificari push',
    purpose: 'Te anuntam despre comenzi, oferte si campanii.',
  },
  {
    templateId: consentTemplates.analytics,
    name: 'Statistici de utilizare',
    purpose: 'Aflam ce merge bine in aplicatie si ce trebuie imbunatatit.',
  },
  {
    templateId: consentTemplates.socialAds,
    name: 'Reclame pe retele sociale',
    purpose: 'Vezi reclame potrivite pentru tine in afara aplicatiei.',
  },
  {
    templateId: consentTemplates.crashReports,
    name: 'Rapoarte de erori',
    purpose: 'Primim detalii tehnice atunci cand aplicatia se blocheaza.',
  },
] as const;
