/*
 * Builds the texts of the expandable sections under the gift card form once, when the module
 * loads. Sentences that occur both in a section of their own and among the frequent questions are
 * shared constants, so the two can't drift apart.
 */
import {isKeldaEdition} from '@/config/buildSettings';
import {brandWord} from '@/i18n/editionWords';

/**
 * A paragraph without a title is shown as text alone. The text also serves as its React key, so it
 * must be unique within a section.
 */
type Paragraph = {title?: string; text: string};

const VALIDITY = 'Cardul cadou este valabil 12 luni de la data emiterii.';
/**
 * States the same limits as the amount check of the form; change them together.
 */
const VALUE = 'Valoarea unui card cadou este cuprinsa intre 200 si 5.000 de lei.';
/**
 * One edition names just its own brand, the other names both shops.
 */
const shops = isKeldaEdition ? brandWord : `${brandWord} si Kelda`;

const rules = [
  'Cardul cadou poate fi folosit imediat dupa emitere.',
  'Cardul cadou se cumpara singur in cos, fara alte produse sau servicii in aceeasi comanda.',
  'Mai multe carduri cadou se cumpara prin comenzi separate, fiecare singur in cos.',
  'Cardul cadou poate fi folosit in limita sumei incarcate pe el.',
  'Cardul cadou nu poate fi reincarcat.',
  'Intr-o comanda se foloseste un singur card cadou. Acesta poate fi cumulat cu vouchere de cumparaturi, in conditiile fiecarei campanii.',
];

/** The sections below the form. */
export const OTHER_INFO: readonly {name: string; message: readonly Paragraph[]}[] = [
  {name: 'Valabilitatea cardului cadou', message: [{text: VALIDITY}]},
  {name: 'Suma minima si maxima a cardului', message: [{text: VALUE}]},
  {name: 'Regulament privind utilizarea cardului', message: rules.map(rule => ({text: `• ${rule}`}))},
  {
    name: 'Intrebari frecvente',
    message: [
      {title: 'Cat timp este valabil cardul cadou?', text: VALIDITY},
      {title: 'Ce valoare poate avea cardul cadou?', text: VALUE},
      {
        title: 'Ce pot cumpara cu cardul cadou?',
        text: `Orice produs din oferta ${shops}, cu exceptia asigurarilor, a cartelelor preplatite si a ofertelor proprii de calatorie.`,
      },
    ],
  },
];
