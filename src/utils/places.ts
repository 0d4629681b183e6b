import {asText} from './lenient';
import {replaceDiacritics} from './text';

const ADMINISTRATIVE_WORDS =
  /\b(?:jud(?:etul)?|mun(?:icipiul)?|ors|oras(?:ul)?|com(?:una)?|sat(?:ul)?|loc(?:alitatea)?)\b\.?/i;

/**
 * Extracts the place name from the company register's texts, without diacritics: "CLUJ-NAPOCA" from
 * "MUN. CLUJ-NAPOCA", "Luna de Sus" from "Sat Luna de Sus, Com. Floresti".
 */
export const extractCityName = (text: string | null | undefined): string => {
  const plain = replaceDiacritics(text ?? '');
  // In the list of localities, Bucharest's sectors are called "BUCURESTI SECTOR 1".
  const sector = plain.match(/\bsector(?:ul)?\s*([1-6])\b/i)?.[1];
  if (sector) {
    return `BUCURESTI SECTOR ${sector}`;
  }
  const names = plain.split(ADMINISTRATIVE_WORDS).map(name => name.replace(/^[\s.,]+|[\s.,]+$/g, ''));
  return names.find(name => name !== '') ?? '';
};

const SECTORS = [1, 2, 3, 4, 5, 6].map(number => `SECTOR ${number}`);

/** "BUCURESTI" for "BUCURESTI SECTOR 2", as the delivery estimates need it. */
export const removeSectorFromLocality = (name: string | null | undefined): string =>
  SECTORS.reduce(
    (rest, sector) => (rest.includes(sector) ? rest.replace(sector, '').trim() : rest),
    asText(name),
  );

const COUNTY_CODES: Readonly<Record<string, string | undefined>> = {
  alba: 'AB',
  arad: 'AR',
  arges: 'AG',
  bacau: 'BC',
  bihor: 'BH',
  'bistrita-nasaud': 'BN',
  botosani: 'BT',
  braila: 'BR',
  brasov: 'BV',
  bucuresti: 'B',
  buzau: 'BZ',
  calarasi: 'CL',
  'caras-severin': 'CS',
  cluj: 'CJ',
  constanta: 'CT',
  covasna: 'CV',
  dambovita: 'DB',
  dolj: 'DJ',
  galati: 'GL',
  giurgiu: 'GR',
  gorj: 'GJ',
  harghita: 'HR',
  hunedoara: 'HD',
  ialomita: 'IL',
  iasi: 'IS',
  ilfov: 'IF',
  maramures: 'MM',
  mehedinti: 'MH',
  mures: 'MS',
  neamt: 'NT',
  olt: 'OT',
  prahova: 'PH',
  salaj: 'SJ',
  'satu mare': 'SM',
  sibiu: 'SB',
  suceava: 'SV',
  teleorman: 'TR',
  timis: 'TM',
  tulcea: 'TL',
  valcea: 'VL',
  vaslui: 'VS',
  vrancea: 'VN',
};

/** The official code of a county ("CJ", "B"). Ignores case and diacritics. */
export const countyCode = (county: string | null | undefined): string | undefined =>
  COUNTY_CODES[extractCityName(county).toLowerCase()];
