/*
 * Sends review, question and vote requests to one server in the same process, signed in as two
 * known customers. The tests share that server's world, so a review, vote or mark left by one of
 * them is still there for the next. Counts are therefore compared with a value read beforehand, or
 * belong to products and customers whose data the world is known to hold.
 */
import {buildServer} from '../server';
import {TestShopper} from '../testShopper';
import {KNOWN_PRODUCTS} from '../world/catalogue/showcase';
import {KNOWN_PEOPLE} from '../world/knownPeople';

const app = buildServer();
const {sessions} = app.world;
/**
 * The session is opened straight in the world, so these tests do not depend on the login route.
 */
const signedIn = (customerId: number) => {
  const shopper = new TestShopper(app);
  shopper.customerToken = sessions.signIn(customerId, {client_type: 'app', ip: '127.0.0.1'});
  return shopper;
};
const regular = signedIn(KNOWN_PEOPLE.regular);
const newcomer = signedIn(KNOWN_PEOPLE.newcomer);
/**
 * The content is the plain text "photo" rather than a picture, so the file can later be compared
 * with a readable word.
 */
const photo = `data:image/jpg;base64,${Buffer.from('photo').toString('base64')}`;

afterAll(() => app.close());

it('keeps a new review for its writer until it is published, with its photos', async () => {
  const sku = 'TEL1004';
  const review = {
    sku,
    productId: 1,
    rating: 4,
    title: 'Bun pentru bani',
    body: 'L-am folosit o săptămână și bateria ține două zile.',
    terms: true,
    images: [photo],
  };
  expect((await newcomer.get(`review/reviews/eligible_post?sku=${sku}&productId=1`)).body).toEqual({
    is_eligible: true,
  });
  const before = (await newcomer.get(`catalog/product/${sku}`)).body.reviews_summary.items[0].reviews;
  // "scurt" has 5 characters and a body needs 30. The refusal comes before anything is stored,
  // otherwise the valid review after it would be turned away as a second one.
  expect((await newcomer.post('review/reviews', {...review, body: 'scurt'})).status).toBe(400);
  expect((await newcomer.post('review/reviews', review)).status).toBe(200);

  // The review is not published yet, but it already counts as written, so a second one is refused.
  expect(await newcomer.get(`review/reviews/eligible_post?sku=${sku}&productId=1`)).toMatchObject({
    status: 409,
  });
  const [own] = (await newcomer.get('customer/reviews?limit=5&page=0&sortBy=date&orderBy=desc&status=0')).body
    .items;
  expect(own).toMatchObject({title: review.title, status: 0, productName: expect.any(String)});
  // The stored review lists names of files instead of the data that was sent; the name together
  // with the review's id leads back to the decoded bytes.
  expect((await app.inject(`/cdn/reviews-files/${own._id}/${own.images[0]}`)).payload).toBe('photo');
  expect((await newcomer.get(`catalog/product/${sku}`)).body.reviews_summary.items[0].reviews).toEqual(
    before,
  );

  // Moves the clock two minutes ahead, by which time the review must be published. The three
  // functions left real are those that the handling of a request may wait for.
  jest.useFakeTimers({now: Date.now() + 120_000, doNotFake: ['nextTick', 'setImmediate', 'setTimeout']});
  const after = (await newcomer.get(`catalog/product/${sku}`)).body.reviews_summary.items[0].reviews;
  // The real clock returns before the comparison, so a failed expectation cannot leave the moved
  // one to later tests.
  jest.useRealTimers();
  // A review of 4 stars adds 4 to total and 1 to value: the first is a sum of stars, the second a
  // number of reviews.
  expect(after).toEqual({total: before.total + 4, value: before.value + 1});
});

it('counts one vote for each customer and takes it back', async () => {
  const path = `review/reviews?limit=20&page=0&sortBy=date&orderBy=desc&productSku=${KNOWN_PRODUCTS.manyReviews}`;
  const [, review] = (await newcomer.get(path)).body.items;
  const vote = (upvotes: number) =>
    newcomer.put(`review/reviews/upvote/${review._id}`, {
      communityCustomerId: KNOWN_PEOPLE.newcomer,
      upvotes,
    });
  await vote(1);
  // Voting twice the same way counts once: from n, two votes give n + 1, and taking the vote back
  // gives n again. This needs a review that the newcomer had not voted for before.
  expect((await vote(1)).body.community.upvotes).toBe(review.community.upvotes + 1);
  expect((await vote(-1)).body.community.upvotes).toBe(review.community.upvotes);
  expect((await newcomer.put(`review/reviews/upvote/${review._id}`, {upvotes: 7})).status).toBe(400);
});

it('has the reviews that the screens need', async () => {
  const {versions} = app.world.catalogue.article(KNOWN_PRODUCTS.manyReviews)!;
  // Each version's code becomes a productSku of its own, as the route accepts the parameter
  // repeatedly.
  const skus = versions.map(({sku}) => `productSku=${sku}`).join('&');
  const {items, meta} = (await regular.get(`review/reviews/?limit=100&page=0&${skus}`)).body;
  expect(items).toHaveLength(12);
  // With room for 100, one page holds all twelve, so the checks on stars and authorship below see
  // the whole set.
  expect(meta).toEqual({page: 0, total_pages: 1});
  expect(new Set(items.map(({rating}: {rating: number}) => rating))).toEqual(new Set([5, 4, 1]));
  expect(
    items.filter(({createdByCurrentUser}: {createdByCurrentUser: boolean}) => createdByCurrentUser),
  ).toHaveLength(1);
  expect(
    (await regular.get(`review/reviews/?limit=5&page=0&rating=1&${skus}`)).body.items.length,
  ).toBeGreaterThan(0);

  const own = (await regular.get('customer/reviews?limit=50&page=0')).body.items;
  expect(new Set(own.map(({status}: {status: number}) => status))).toEqual(new Set([0, 1, 2]));
  // One review of the regular customer must come without a product name, so that a screen can be
  // tried with a product that is gone.
  expect(own.filter(({productName}: {productName?: string}) => !productName)).toHaveLength(1);
});

it('remembers who has the same question, and refuses guests without signing anybody out', async () => {
  const path = `review/questions/?productSku=${KNOWN_PRODUCTS.everything}&limit=20&page=0&sortBy=date&orderBy=desc`;
  const {items} = (await newcomer.get(path)).body;
  expect(items).toHaveLength(11);
  const [{_id}] = items;
  await newcomer.get(
    `review/questions/sameQuestion/${_id}?communityCustomerId=${KNOWN_PEOPLE.newcomer}&sameQuestion=1`,
  );
  const again = (await newcomer.get(path)).body.items.find((question: {_id: string}) => question._id === _id);
  expect(again.customers_sameQuestion).toContain(KNOWN_PEOPLE.newcomer);
  // A new shopper has no token. The status must be 400 and not one that the app would take for an
  // expired session.
  expect((await new TestShopper(app).get(`review/questions/sameQuestion/${_id}`)).status).toBe(400);
});
