/*
 * Builds the list of brands once, when the module loads, and offers two lookups by slug. The
 * shop's own brand takes its name and colour from the settings, so these are read before the list
 * is made, and the index by slug comes after the list.
 */
import {slugify} from './text';
import {readSettings} from '../../core/settings';

export interface Brand {
  id: number;
  name: string;
  slug: string;
  colour: string;
}

/**
 * Ids follow the position, from 11 on, so a name inserted in the middle shifts the ids of those
 * after it; 10 belongs to the shop's own brand.
 */
const NAMES: [name: string, colour: string][] = [
  ['Apple', '#1d1d1f'],
  ['Auralis', '#2b59ff'],
  ['Nordek', '#0f4c5c'],
  ['Zentari', '#e4572e'],
  ['Kivora', '#7b2cbf'],
  ['Halmont', '#264653'],
  ['Orlexa', '#d00000'],
  ['Tervion', '#386641'],
  ['Vistaro', '#1d4ed8'],
  ['Mondara', '#c2410c'],
  ['Polaryx', '#0369a1'],
  ['Quenta', '#be185d'],
  ['3Tech', '#111827'],
  ['iluma', '#f59e0b'],
  ['Lumetra', '#0b7285'],
  ['Sonavia', '#5f3dc4'],
  ['Melodium', '#a61e4d'],
  ['Frigora', '#1971c2'],
  ['Arvena', '#2f9e44'],
  ['Bellanz', '#862e9c'],
  ['Termalis', '#d9480f'],
  ['Hausland', '#343a40'],
  ['Gastrona', '#9c36b5'],
  ['Domexa', '#087f5b'],
  ['Baristo', '#6f4518'],
  ['Purivo', '#1098ad'],
  ['Aspiro', '#364fc7'],
  ['Pixelor', '#c2255c'],
  ['Gamexis', '#2b8a3e'],
  ['Carpatica', '#5c940d'],
  ['Rustika', '#8d5524'],
  ['Șoimul', '#495057'],
  ['Urbano', '#e8590c'],
  ['Crama Doamnei', '#7f1d1d'],
  ['Izvorul Cerbului', '#0ea5e9'],
  ['Bucovia', '#4a2c2a'],
];

const {edition, shopName} = readSettings();

/** What the shop sells under its own name: services, cards, top-ups. */
const own: Brand = {
  id: 10,
  slug: 'velmar',
  name: shopName,
  colour: edition === 'keldaro' ? '#e7000b' : '#bc003b',
};

export const brands: Brand[] = [
  ...NAMES.map(([name, colour], index) => ({id: 11 + index, name, slug: slugify(name), colour})),
  own,
];

const bySlug = new Map(brands.map(brand => [brand.slug, brand]));

/**
 * For slugs that must exist: it throws where findBrand below gives undefined. The articles import
 * this one under the name findBrand.
 */
export function brand(slug: string): Brand {
  const found = bySlug.get(slug);
  if (!found) {
    throw new Error(`No brand "${slug}"`);
  }
  return found;
}

export const findBrand = (slug: string) => bySlug.get(slug);
