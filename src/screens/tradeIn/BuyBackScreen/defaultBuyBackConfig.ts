import {brandWord} from '@/i18n/editionWords';
import type {BuyBackConfig} from '@/models/content';

/** For a website configuration without texts for the trade-in. */
export const defaultBuyBackConfig: BuyBackConfig = {
  bannerID: 45,
  title: 'Buy Back-ul nu a fost niciodată mai ușor',
  subTitle:
    'Îți vom oferi o estimare a valorii vechiului tău dispozitiv, online sau în magazin. Alege-ți un nou telefon care ți se potrivește și folosește creditul pentru achiziție.',
  cardValues: [
    {
      title: 'Vezi valoarea estimativă a vechiului tău telefon',
      subtitle:
        'Cu ajutorul calculatorului nostru online, poți vedea cu ușurință cât valorează vechiul tău dispozitiv',
    },
    {
      title: 'Trimite-l prin curier sau adu-l în magazin',
      subtitle: `Trimite dispozitivul second hand prin curier sau vino în cel mai apropiat magazin ${brandWord}`,
    },
    {
      title: 'Transferă-ți datele cu ușurință',
      subtitle:
        'Când primești noul dispozitiv, urmează cei câțiva pași simpli pentru a configura noul tau dispozitiv',
    },
  ],
  modalInfo: {
    title: 'Descoperă valoarea estimată a dispozitivului tău',
    subTitle: `Cu ${brandWord} Buy Back Program, este ușor să-ți schimbi dispozitivul eligibil în schimbul unui credit sau să îl reciclezi gratuit.`,
    buybackUnavailableMessage: 'Din păcate, acest telefon nu mai are valoare de buy-back',
  },
};
