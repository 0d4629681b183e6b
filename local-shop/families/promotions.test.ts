/*
 * Checks campaigns, brand pages, the trade-in and the pictures that these and other answers name.
 * One server is shared by the tests, so the one that switches the campaign off has to reset the
 * world before it ends. Categories nest to any depth, which is why ids and ticked filters are
 * gathered by recursion.
 */
import type {
  BuyBackInfo,
  BuyBackRequest,
  PromotionCampaignData,
  PromotionCategory,
} from '../../src/models/promotions';
import {buildServer} from '../server';
import {TestShopper} from '../testShopper';

const app = buildServer();
const shopper = new TestShopper(app);

afterAll(() => app.close());

/**
 * Gathers the ids of a category and of everything below it, without removing duplicates.
 */
const idsOf = (category: PromotionCategory): (number | string)[] => [
  ...(category.product_ids ?? []),
  ...(category.subcategories ?? []).flatMap(idsOf),
];

it.each([
  'promo/campaign/?include_products=1',
  'promo/campaign/lichidare-de-stoc/tv/?include_products=1',
  'promo/campaign/zilele-casei/electrocasnice-mari/frigorifice/side-by-side',
  'promo/campaign/zilele-casei/telefoane?filter=brand:apple_auralis&min_price=0&max_price=9000',
])('gives %s with a product for every id', async path => {
  const {body} = await shopper.get<PromotionCampaignData>(path);
  const ids = idsOf(body.category!);
  // Without this an empty category would pass, since two empty lists are equal.
  expect(ids.length).toBeGreaterThan(0);
  // Both sides are sorted as text, because object keys are strings. The match works both ways: no
  // id lacks its product, no product is there without an id, and an id listed twice would fail.
  expect(Object.keys(body.products).sort()).toEqual(ids.map(String).sort());
  for (const [id, product] of Object.entries(body.products)) {
    expect(product.entity_id).toBe(Number(id));
    expect(product.final_price).toBeLessThanOrEqual(product.price);
  }
});

it('finds the levels of a brand page only where a "/" parts them', async () => {
  const levels = ['telefoane-tablete', 'telefoane', 'smartphone'];
  const path = 'cms/shop_in_shop/auralis/category/';
  expect((await shopper.get(path + levels.join('/'))).status).toBe(200);
  // An encoded slash stays part of a single level, so the three names become one unknown category.
  expect((await shopper.get(path + levels.join('%2F'))).status).toBe(404);
});

it('ticks a filter only in the category that was narrowed', async () => {
  const {body} = await shopper.get<PromotionCampaignData>(
    'promo/campaign/vitrina/electrocasnice-mari/gatit?filter=brand:bellanz_gastrona',
  );
  // Walks the whole tree and returns the slugs with at least one selected option. The expected
  // list has a single entry, so a tick on a parent or a sibling fails the test.
  const ticked = (categories: PromotionCategory[]): string[] =>
    categories.flatMap(({slug, filters, subcategories}) => [
      ...(filters?.some(({options}) => options.some(option => option.is_selected)) ? [slug] : []),
      ...ticked(subcategories ?? []),
    ]);
  expect(ticked(body.tree)).toEqual(['gatit']);
  expect(idsOf(body.category!).length).toBeGreaterThan(0);
});

it('answers 404 for a campaign or category that is not on, and for none at all', async () => {
  expect((await shopper.get('promo/campaign/vara-trecuta')).status).toBe(404);
  expect((await shopper.get('promo/campaign/zilele-casei/nimic')).status).toBe(404);
  // With the campaign off, a path that names no campaign has nothing to fall back on and answers
  // 404.
  await app.inject({method: 'POST', url: '/control/campaign', payload: {on: false}});
  expect((await shopper.get('promo/campaign/?include_products=1')).status).toBe(404);
  // Brings the campaign back for the tests that follow; the last line confirms it.
  await app.inject({method: 'POST', url: '/control/reset'});
  expect((await shopper.get('promo/campaign/?include_products=1')).status).toBe(200);
});

describe('trade-in', () => {
  // The grades to answer with, in the order of the questions. One B among them goes with the
  // device grade B in the offer below.
  const answers = ['B', 'A', 'A'];

  it('takes what it has offered, and nothing else', async () => {
    const {body: info} = await shopper.get<BuyBackInfo>('reriduzodevodudo/remote-tradein/get-data');
    const [{make, model, memory, offers}] = info.devices;
    const offer: BuyBackRequest = {
      reference_number: info.reference_number,
      make,
      model,
      memory,
      device_grade: 'B',
      offer_price: offers[0].grades.B!,
      offer_status: 0,
      questions: info.questions.map(({question_id, options}, index) => {
        // Looks up the option that carries the wanted grade, so the test doesn't depend on the
        // wording of the answers.
        const {option, grade} = options.find(other => other.grade === answers[index])!;
        return {question_id, selected_answer: option, selected_grade: grade};
      }),
    };
    // Lays a change over the valid offer, so that each refusal can be traced to what was changed.
    const submit = (change: Partial<BuyBackRequest> = {}) =>
      shopper.post('reriduzodevodudo/remote-tradein/submit-data', {request: {...offer, ...change}});
    expect((await submit()).status).toBe(200);
    // The second case is consistent in itself, grade A at the price for A, but the answers still
    // contain a B. The last leaves out one answer.
    const wrong: Partial<BuyBackRequest>[] = [
      {offer_price: offer.offer_price + 1},
      {device_grade: 'A', offer_price: offers[0].grades.A},
      {model: 'necunoscut'},
      {reference_number: 'BB-0'},
      {questions: offer.questions.slice(1)},
    ];
    // Comparing the whole list of statuses shows which case got through when one does.
    expect(await Promise.all(wrong.map(async change => (await submit(change)).status))).toEqual(
      wrong.map(() => 400),
    );
  });
});

/** Every picture path that an answer holds. */
const picturesIn = (body: unknown) =>
  [...new Set(JSON.stringify(body).match(/"\/media\/[^"]+"/g) ?? [])].map(text => JSON.parse(text) as string);

it('draws every picture that its answers name', async () => {
  const paths = [
    'v2/cms/banners',
    'promo/campaign/',
    'promo/campaign/lichidare-de-stoc',
    'promo/campaign/avanpremiera',
    ...['apple', 'frigora', 'bauturi', 'auralis', 'lumetra'].map(slug => `cms/shop_in_shop/${slug}`),
    'cms/shop_in_shop/auralis/category/telefoane-tablete/telefoane/smartphone',
    'catalog/category/tree',
    'catalog/category/vitrina',
    'catalog/product/MSR1001',
  ];
  // A set, because many answers name the same picture and one request for each is enough.
  const pictures = new Set<string>();
  for (const path of paths) {
    const {status, body} = await shopper.get(path);
    // The path is compared along with the status so that a failure names the page.
    expect([path, status]).toEqual([path, 200]);
    // The paths are searched for in the answer as JSON text, so pictures are found at any depth
    // without knowing the shape of the answer.
    picturesIn(body).forEach(picture => pictures.add(picture));
  }
  // Adds the pictures of shelved articles directly from the catalogue, since the pages above show
  // only part of them; articles without one are skipped.
  app.world.catalogue.shelved.forEach(({image}) => image && pictures.add(image));
  const missing = [];
  for (const picture of pictures) {
    const {statusCode, headers} = await app.inject(`/cdn${picture}`);
    // A status of 200 is not enough: an error page served in place of a picture would have another
    // content type.
    if (statusCode !== 200 || !/^(image|video)\//.test(`${headers['content-type']}`)) {
      missing.push(picture);
    }
  }
  // Missing pictures are collected first, so one run lists them all.
  expect(missing).toEqual([]);
  // A made-up name must fail, otherwise the check above would prove nothing.
  expect((await app.inject('/cdn/media/catalog/product/n/u/nu.jpg')).statusCode).toBe(404);
});
