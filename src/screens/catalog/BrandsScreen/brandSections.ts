import type {CatalogBrand} from '@/models/catalogue';

export type BrandSection = {letter: string; data: CatalogBrand[]};

const DIGITS = '0-9';
const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ', DIGITS];

/** Undefined for a name that begins with a letter outside A to Z or with a symbol: such a brand isn't listed. */
function letterOf({name}: CatalogBrand): string | undefined {
  const first = name.charAt(0).toUpperCase();
  return /[A-Z]/.test(first) ? first : /[0-9]/.test(first) ? DIGITS : undefined;
}

// On phones `localeCompare` looks its language up at each call, which takes seconds for a thousand names.
const romanian = new Intl.Collator('ro');

export function groupBrands(brands: CatalogBrand[]): BrandSection[] {
  const sorted = [...brands].sort((one, other) => romanian.compare(one.name, other.name));
  return LETTERS.map(letter => ({
    letter,
    data: sorted.filter(brand => letterOf(brand) === letter),
  })).filter(({data}) => data.length > 0);
}

/** In a link the slug may begin with "#". */
export const findBrand = (brands: CatalogBrand[], selectedBrand: string) =>
  brands.find(({slug}) => slug === selectedBrand.replace(/^#/, ''));

export const SECTION_HEADER_HEIGHT = 50;
export const BRAND_ROW_HEIGHT = 40;
export const SECTION_END_HEIGHT = 10;

type CellLayout = {index: number; length: number; offset: number};

/** For `getItemLayout`, which needs the layout of all headers, rows and footers to scroll to a section. */
export function layOutSections(sections: BrandSection[]): CellLayout[] {
  const heights = sections.flatMap(({data}) => [
    SECTION_HEADER_HEIGHT,
    ...data.map(() => BRAND_ROW_HEIGHT),
    SECTION_END_HEIGHT,
  ]);
  let offset = 0;
  return heights.map((length, index) => {
    const cell = {index, length, offset};
    offset += length;
    return cell;
  });
}
