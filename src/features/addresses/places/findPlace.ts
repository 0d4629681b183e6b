import type {Region} from '@/models/stores';
import {countyCode, extractCityName} from '@/utils/places';
import {foldText} from '@/utils/text';

type Place = {name: string};

/** The same place is written differently by customers, the shop and the company register: "IAŞI", "Iași", "Iasi". */
const plain = (name: string) =>
  foldText(name)
    .replace(/[-\s]+/g, ' ')
    .trim();

export const findPlace = <Found extends Place>(
  places: readonly Found[] | undefined,
  name: string | undefined,
): Found | undefined => (name ? places?.find(place => plain(place.name) === plain(name)) : undefined);

/** Finds a place by the register's text, such as "MUN. IASI". The full text is tried first: "Satul Nou" is a name. */
export const findRegisteredPlace = <Found extends Place>(
  places: readonly Found[],
  text: string | undefined,
): Found | undefined => findPlace(places, text) ?? findPlace(places, extractCityName(text));

export const searchPlaces = <Found extends Place>(places: readonly Found[], text: string): Found[] =>
  places.filter(({name}) => plain(name).includes(plain(text)));

/** The counties with one of the given codes ("CJ"), or all of them. */
export const regionsWithCode = (regions: readonly Region[], codes: readonly string[] | undefined) =>
  regions.filter(({name}) => !codes || codes.includes(countyCode(name) ?? ''));
