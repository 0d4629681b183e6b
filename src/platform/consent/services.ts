/** The outside services that ask for consent, by the ids that the consent platform gave them. */
export const SERVICES = [
  {
    templateId: '_MHCfDvtm',
    name: 'Notificari push',
    purpose: 'Te anuntam despre comenzi, oferte si campanii.',
  },
  {
    templateId: 'gsMym3xBT',
    name: 'Statistici de utilizare',
    purpose: 'Aflam ce merge bine in aplicatie si ce trebuie imbunatatit.',
  },
  {
    templateId: 'wkt7IGW_v',
    name: 'Reclame pe retele sociale',
    purpose: 'Vezi reclame potrivite pentru tine in afara aplicatiei.',
  },
  {
    templateId: 'yV6cYHZSI',
    name: 'Rapoarte de erori',
    purpose: 'Primim detalii tehnice atunci cand aplicatia se blocheaza.',
  },
] as const;
