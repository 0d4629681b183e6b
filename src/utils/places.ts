import {asText} from './lenient';
import {replaceDiacritics} from './text';

const ADMINISTRATIVE_WORDS =
  /\b(?:jud(?:etul)?|mun(?:icipiul)?|ors|oras(?:ul)?|com(?:una)?|sat(?:ul)?|loc(?:alitatea)?)\b\.?/i;

/**
 * The bare place name in a text of the company register, in plain letters: "CLUJ-NAPOCA" of "MUN. CLUJ-NAPOCA",
 * the village's name of "Sat Luna de Sus, Com. Floresti".
 */
export const extractCityName = (text: string | null | undefined): string => {
  const plain = replaceDiacritics(text ?? '');
  // The locality lists name the sectors of the capital after the city.
  const sector = plain.match(/\bsector(?:ul)?\s*([1-6])\b/i)?.[1];
  if (sector) {
    return `BUCURESTI SECTOR ${sector}`;
  }
  const names = plain.split(ADMINISTRATIVE_WORDS).map(name => name.replace(/^[\s.,]+|[\s.,]+$/g, ''));
  return names.find(name => name !== '') ?? '';
};

const SECTORS = [1, 2, 3, 4, 5, 6].map(number => `SECTOR ${number}`);

/** "BUCURESTI" of "BUCURESTI SECTOR 2", as the delivery estimates write it. */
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

/** Official code of a county ("CJ", "B"), whatever its name's letter case and diacritics. */
export const countyCode = (county: string | null | undefined): string | undefined =>
  COUNTY_CODES[extractCityName(county).toLowerCase()];
