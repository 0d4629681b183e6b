/*
 * Tests the drawings by the text of their SVG: the first calls the drawing functions directly, the
 * others fetch pictures under `/cdn` from one server that serves the whole run. Sizes and faults
 * are found with regular expressions, so the tests depend on how the markup is written as well as
 * on what it shows.
 */
import {buildServer} from '../server';
import {drawProduct, lookOf} from './canvas';

const app = buildServer();
afterAll(() => app.close());

const {shelved} = app.world.catalogue;
const pictureOf = async (image: string) => (await app.inject(`/cdn${image}`)).payload;

it.each([
  ['tv', ['Televizor, 80 cm, HD Ready', 'Televizor, 139 cm, 4K UHD', 'Televizor, 195 cm, 8K UHD']],
  ['monitor', ['Monitor, 24 inch', 'Monitor, 27 inch', 'Monitor, 34 inch']],
  ['laptop', ['Laptop, 13.3 inch', 'Laptop Apple MacBook Air 15, 13.3 inch', 'Laptop, 17.3 inch']],
  ['tablet', ['Tabletă Nordek Pad 90, 8.7 inch', 'Tabletă, 11 inch', 'Tabletă Apple iPad Pro 13, 8.7 inch']],
])('%s: the more inches, the larger the picture', (picture, names) => {
  const sizes = names.map(details => {
    const drawn = drawProduct(picture, lookOf('negru', 'nordek', 1, {product: 1, details}), '', 300);
    // A drawing without a clipped rectangle throws here, since null cannot be taken apart; it is
    // never counted as a width.
    const [, width] = /<clipPath[^>]*><rect[^>]* width="([\d.]+)"/.exec(drawn)!;
    const [, scale] = /translate\(204 316\) scale\(([\d.]+)\)/.exec(drawn) ?? [];
    return Number(width) * Number(scale ?? 1);
  });
  // The set drops equal widths, so two sizes drawn alike make the expected list shorter and fail;
  // sorting alone would let them pass.
  expect(sizes).toEqual([...new Set(sizes)].sort((one, other) => one - other));
});

it('draws each television in its own way, and all versions of a phone in one', async () => {
  const televisions = new Set(shelved.filter(({line}) => line.picture === 'tv').map(({image}) => image));
  const drawn = new Set(await Promise.all([...televisions].map(pictureOf)));
  expect(drawn.size).toBe(televisions.size);

  const phone = shelved.find(({line, versions}) => line.picture === 'smartphone' && versions.length > 2)!;
  expect(new Set(await Promise.all(phone.versions.map(({image}) => pictureOf(image)))).size).toBe(1);
});

it('draws what browsers can read: whole numbers and names, no attribute twice, no colour that is missing', async () => {
  const faults: string[] = [];
  for (const image of new Set(shelved.map(article => article.image).filter(Boolean))) {
    const drawn = await pictureOf(image);
    // A `url(#id)` whose id is nowhere in the same drawing would leave that part without its
    // colour.
    const missing = [...drawn.matchAll(/url\(#([^)]+)\)/g)].find(([, id]) => !drawn.includes(`id="${id}"`));
    // `\1` repeats the attribute name found earlier in the same tag, which is how a doubled
    // attribute shows.
    const fault = missing ?? /NaN|undefined|<[^>]* ([\w-]+)="[^"]*"[^>]* \1="/.exec(drawn);
    if (fault) {
      faults.push(`${image}: ${fault[0]}`);
    }
  }
  expect(faults).toEqual([]);
});
