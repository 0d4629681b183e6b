/*
 * Keeps reviews by subject in memory, those of invented strangers beside those of customers. For
 * strangers only a count is set at first; their stars can be summed without any text, and the full
 * reviews are written when a list is first opened. From then on the opened list is what counts,
 * and ratings, summaries and searches follow each change to it. Both ways draw the stars from the
 * same seed, so opening a list does not change its rating. Whether a review counts depends on its
 * decision or, without one, on its age.
 */
import {randomUUID} from 'node:crypto';

import type {ProductReview, ReviewsSummaryItem} from '../../../src/models/reviews';
import {refuse} from '../../core/refusals';
import {createRandom, hashText, type Random} from '../random';
import {writeAuthor, type WrittenReview} from './texts';

export interface StoredReview {
  id: string;
  /** Sku of the product, or id of the seller. */
  subject: string;
  productId?: number;
  rating: number;
  title?: string;
  body: string;
  images: string[];
  author: {name: string; alias?: string; customerId?: number};
  writtenAt: Date;
  verifiedBuyer: boolean;
  recommends: boolean;
  /** Votes of people without an account here. */
  strangers: {up: number; down: number};
  /**
   * Ids of customers, kept apart from the strangers' numbers; drawReview() adds both up.
   */
  upvoters: number[];
  downvoters: number[];
  /** Absent: published after a short wait. */
  decided?: 'published' | 'refused' | 'waiting';
  /** The product left the shop and its name with it. */
  withoutProduct?: boolean;
}

type NewReview = Pick<
  StoredReview,
  'subject' | 'productId' | 'rating' | 'title' | 'body' | 'author' | 'verifiedBuyer'
> & {
  /** "data:image/jpg;base64,…" */
  photos: string[];
};

/** New reviews are read by somebody before everybody sees them. */
const PUBLISHED_AFTER = 60_000;
const DAY = 86_400_000;

/** Reviews of products, or of sellers: one book for each. */
export class ReviewBook {
  /**
   * How many strangers' reviews each subject was given; find() also uses it to recognise subjects
   * in ids.
   */
  private readonly expected = new Map<string, number>();
  /**
   * Only opened subjects are in here. Once a subject is, its list replaces the sum in
   * `strangersStars`.
   */
  private readonly bySubject = new Map<string, StoredReview[]>();
  private readonly strangersStars = new Map<string, {value: number; count: number}>();
  /**
   * Uploaded pictures by "review id/file name", the key that photo() puts together again.
   */
  private readonly photos = new Map<string, Buffer>();

  constructor(
    private readonly now: () => Date,
    private readonly writeReview: (rating: number, random: Random) => WrittenReview,
  ) {}

  /** This subject comes with so many reviews of strangers; they are written when somebody reads them. */
  expect(subject: string, count: number) {
    // Must come before the subject is first read: the sum and the list are both kept once made,
    // and a later count would not reach them.
    this.expected.set(subject, count);
  }

  /** Sum of stars and number of reviews. Cheap: listings ask it for every card. */
  rating(subjects: string[]): {value: number; count: number} {
    let value = 0;
    let count = 0;
    for (const subject of subjects) {
      // Reads the map directly, since of() would write all the texts just to add up stars.
      const opened = this.bySubject.get(subject);
      // In an opened list, waiting and refused reviews don't count.
      const stars = opened
        ? opened.filter(review => this.statusOf(review) === 1).map(review => review.rating)
        : undefined;
      const sum = stars
        ? {value: stars.reduce((total, rating) => total + rating, 0), count: stars.length}
        : this.starsOfStrangers(subject);
      value += sum.value;
      count += sum.count;
    }
    return {value, count};
  }

  /** All reviews of a subject, those not published included. */
  of(subject: string): StoredReview[] {
    let reviews = this.bySubject.get(subject);
    if (!reviews) {
      // A subject without an expected count gets an empty list, which is stored as well so that
      // new reviews have a place.
      reviews = this.writeStrangers(subject);
      this.bySubject.set(subject, reviews);
    }
    return reviews;
  }

  published(subjects: string[]): StoredReview[] {
    return subjects.flatMap(subject => this.of(subject)).filter(review => this.statusOf(review) === 1);
  }

  summary(subjects: string[]): ReviewsSummaryItem {
    const reviews = this.published(subjects);
    const total = reviews.reduce((sum, review) => sum + review.rating, 0);
    if (!reviews.length) {
      // Without reviews there is no distribution at all, rather than one full of zeros.
      return {reviews: {total: 0, value: 0}};
    }
    const ratingDistribution: Record<number, number> = {1: 0, 2: 0, 3: 0, 4: 0, 5: 0};
    reviews.forEach(review => ratingDistribution[review.rating]++);
    // Here `total` is the sum of stars and `value` the number of reviews, whereas rating() calls
    // the sum `value`. Stars 5, 4 and 4 give total 13 and value 3.
    return {reviews: {total, value: reviews.length}, ratingDistribution};
  }

  find(id: string): StoredReview | undefined {
    // Strangers' reviews carry their subject in the id: they may not have been written yet.
    const [subject] = id.split('.');
    // Only subjects with an expected count are opened, so an unknown id leaves no empty list
    // behind.
    const written = this.expected.has(subject) ? this.of(subject) : [];
    // All opened lists are searched as well: customers' ids name no subject, and seeding moves
    // some reviews to another sku without changing their ids. An opened subject appears twice
    // here, which does no harm because the first match wins.
    return [written, ...this.bySubject.values()].flat().find(review => review.id === id);
  }

  byCustomer(customerId: number): StoredReview[] {
    // Looking at opened lists is enough, because strangers have no customer id and write() opens
    // the list it adds to.
    return [...this.bySubject.values()]
      .flat()
      .filter(review => review.author.customerId === customerId)
      .sort(latestFirst);
  }

  /** 0 waiting, 1 published, 2 refused. */
  statusOf({decided, writtenAt}: StoredReview): 0 | 1 | 2 {
    // A decision always wins over age, so a review marked as waiting stays so however old it is.
    // Without a decision, one written exactly 60 seconds ago still waits.
    if (decided) {
      return decided === 'published' ? 1 : decided === 'refused' ? 2 : 0;
    }
    return this.now().getTime() - writtenAt.getTime() > PUBLISHED_AFTER ? 1 : 0;
  }

  write({photos, ...review}: NewReview): StoredReview {
    // `photos` was taken out above, so the record holds only file names, added by addPhotos().
    // `decided` is left out, which makes the review wait for its minute.
    const stored: StoredReview = {
      ...review,
      id: randomUUID().slice(0, 13),
      images: [],
      writtenAt: this.now(),
      recommends: review.rating > 3,
      strangers: {up: 0, down: 0},
      upvoters: [],
      downvoters: [],
    };
    this.of(review.subject).push(stored);
    this.addPhotos(stored, photos);
    return stored;
  }

  remove(review: StoredReview) {
    // Needs the stored object itself, as of() or find() return it: indexOf compares by identity
    // and would not find a copy.
    const reviews = this.of(review.subject);
    reviews.splice(reviews.indexOf(review), 1);
  }

  addPhotos(review: StoredReview, photos: string[]) {
    for (const photo of photos) {
      const content = /^data:image\/\w+;base64,(.+)$/s.exec(photo)?.[1];
      if (!content) {
        throw refuse(400, 'Fotografiile trebuie trimise ca "data:image/jpg;base64,…".');
      }
      const name = `poza-${randomUUID().slice(0, 8)}.jpg`;
      this.photos.set(`${review.id}/${name}`, Buffer.from(content, 'base64'));
      review.images.push(name);
    }
  }

  photo(reviewId: string, name: string): Buffer | undefined {
    // Only uploaded pictures are found. The file names that generated reviews carry have no
    // content in this map.
    return this.photos.get(`${reviewId}/${name}`);
  }

  private starsOfStrangers(subject: string) {
    let sum = this.strangersStars.get(subject);
    if (!sum) {
      const stars = starsOf(subject, this.expected.get(subject) ?? 0);
      sum = {value: stars.reduce((total, rating) => total + rating, 0), count: stars.length};
      this.strangersStars.set(subject, sum);
    }
    return sum;
  }

  private writeStrangers(subject: string): StoredReview[] {
    // The texts have a stream of their own. Drawing them from the one for the stars would make an
    // opened list differ from the sum shown before.
    const random = createRandom(hashText(`${subject} texts`));
    // Ids count from 1 as "subject.1", so a subject must not contain a dot, or find() would cut it
    // short. All are marked as published, which keeps the count the same before and after opening.
    return starsOf(subject, this.expected.get(subject) ?? 0).map((rating, index) => ({
      id: `${subject}.${index + 1}`,
      subject,
      rating,
      ...this.writeReview(rating, random),
      author: writeAuthor(random),
      writtenAt: new Date(this.now().getTime() - random.between(3 * DAY, 500 * DAY)),
      verifiedBuyer: random.chance(0.7),
      recommends: rating > 3,
      strangers: {up: random.between(0, 14), down: random.between(0, 3)},
      upvoters: [],
      downvoters: [],
      decided: 'published' as const,
    }));
  }
}

/** The same stars whether the texts have been written or not. */
function starsOf(subject: string, count: number): number[] {
  // The subject alone is the seed, so a higher count keeps the earlier stars and adds more. Moods
  // of 0.30, 0.85 and 0.97 give 5, 3 and 1 stars.
  const random = createRandom(hashText(subject));
  return Array.from({length: count}, () => {
    const mood = random.next();
    return mood < 0.58 ? 5 : mood < 0.82 ? 4 : mood < 0.92 ? 3 : mood < 0.96 ? 2 : 1;
  });
}

export const latestFirst = (one: StoredReview, other: StoredReview) =>
  other.writtenAt.getTime() - one.writtenAt.getTime();

/** The record as a customer (or a guest) gets it. */
export function drawReview(review: StoredReview, reader?: number): ProductReview {
  // A guest has no id, and neither have strangers. Without the check for undefined, a guest would
  // appear as the author of every stranger's review.
  return {
    _id: review.id,
    productSku: review.subject,
    date: review.writtenAt.toISOString(),
    rating: review.rating,
    title: review.title,
    body: review.body,
    images: review.images,
    customer: {name: review.author.name, alias: review.author.alias},
    createdByCurrentUser: reader !== undefined && review.author.customerId === reader,
    verifiedBuyer: review.verifiedBuyer,
    recommendProduct: review.recommends,
    community: {
      upvotes: review.strangers.up + review.upvoters.length,
      downvotes: review.strangers.down + review.downvoters.length,
      customers_upvoting: review.upvoters,
      customers_downvoting: review.downvoters,
    },
  };
}
