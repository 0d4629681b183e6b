/*
 * Reshapes the generated reviews and questions into fixed cases around one regular customer:
 * votes, a waiting and a refused review, one of a product that is gone. It opens lists and changes
 * the stored objects in place, so the catalogue and the expected counts must be set before it
 * runs. Sellers only get their counts here; their reviews are written on first reading.
 */
import {KNOWN_PRODUCTS} from '../catalogue/showcase';
import {KNOWN_PEOPLE} from '../knownPeople';
import {hashText} from '../random';
import type {Catalogue} from '../World';
import type {QuestionBook} from './QuestionBook';
import type {ReviewBook, StoredReview} from './ReviewBook';

interface Books {
  catalogue: Catalogue;
  reviews: ReviewBook;
  sellerReviews: ReviewBook;
  questions: QuestionBook;
  now: () => Date;
}

const DAY = 86_400_000;

/** The reviews and questions that the regular customer had a hand in, and those that tests count on. */
export function seedReviews({catalogue, reviews, sellerReviews, questions, now}: Books) {
  const {regular} = KNOWN_PEOPLE;
  // `more` is spread last and overrides anything above it, such as the product id 77 below. The
  // hash moves each review to its own time of day, the same at each start.
  const own = (sku: string, daysAgo: number, more: Partial<StoredReview>): StoredReview => {
    const review: StoredReview = {
      id: `${sku}.regular`,
      subject: sku,
      productId: catalogue.article(sku)?.id,
      rating: 5,
      title: 'Ne place tuturor',
      body: 'Îl folosim în fiecare zi și nu ne-a dezamăgit. Livrarea a venit a doua zi.',
      images: [],
      author: {name: 'Ana Popescu', alias: 'Ana P.', customerId: regular},
      writtenAt: new Date(now().getTime() - daysAgo * DAY - (hashText(sku) % DAY)),
      verifiedBuyer: true,
      recommends: true,
      strangers: {up: 3, down: 0},
      upvoters: [],
      downvoters: [],
      decided: 'published',
      ...more,
    };
    reviews.of(sku).push(review);
    return review;
  };

  const much = reviews.of(KNOWN_PRODUCTS.manyReviews);
  const [, secondVersion] = catalogue.article(KNOWN_PRODUCTS.manyReviews)!.versions;
  // Makes room for the customer's own review added below. From 20 reviews 19 remain, 7 of them
  // stay here and 12 move to the second version; the own one makes 8.
  much.pop();
  much.forEach((review, index) => {
    // The first seven get 5, 4, 5, 1, 5, 4 and 5 stars; with the customer's own 5 that makes 34
    // stars in 8 reviews.
    review.rating = [5, 4, 5, 1, 5, 4][index % 6];
    review.images = index === 1 ? ['acasa.jpg', 'detaliu.jpg'] : index === 4 ? ['acasa.jpg'] : [];
  });
  // Votes go to the first two, which stay with this version when the rest are moved.
  much[0].upvoters.push(regular);
  much[1].downvoters.push(regular);
  // Some of them were written about the other version.
  reviews
    .of(secondVersion.sku)
    .push(...much.splice(7).map(review => ({...review, subject: secondVersion.sku})));
  own(KNOWN_PRODUCTS.manyReviews, 12, {});

  // The decision is written out because at three days old the review would otherwise count as
  // published.
  own('FRT1003', 3, {
    decided: 'waiting',
    title: 'Cartofi buni, loc puțin',
    rating: 4,
    productId: catalogue.article('FRT1003')?.id,
  });
  own('CAF1002', 90, {decided: 'refused', title: 'Pachet desfăcut', rating: 2});
  own('VECHI2019', 420, {withoutProduct: true, title: 'A ținut șapte ani', productId: 77});

  const asked = questions.expect(KNOWN_PRODUCTS.everything, 11);
  asked[1].sameQuestion.push(regular);
  // Fixes an empty list; left alone, the product might be given one or two questions by its hash.
  questions.expect(KNOWN_PRODUCTS.noReviews, 0);

  sellerReviews.expect('12', 12);
  sellerReviews.expect('25', 5);
  sellerReviews.expect('31', 3);
}
