/*
 * Keeps questions and their answers in memory by product and turns them into the records the app
 * reads. A product's list is generated when it is first read, from a random stream seeded with its
 * sku, and then kept, so later questions and votes are changes to the same objects. Lookups by id
 * go through the same lists, first generating the one an id points to. Calling expect() puts a new
 * list in place of the old one, so it belongs before customers add anything.
 */
import {randomUUID} from 'node:crypto';

import type {ProductQuestion, QuestionComment} from '../../../src/models/reviews';
import {createRandom, hashText} from '../random';
import {writeAnswer, writeAuthor, writeQuestion} from './texts';

/**
 * What questions and answers share. Votes of strangers are plain numbers, while customers are kept
 * by id, so that it stays known who voted.
 */
interface Voted {
  id: string;
  body: string;
  author: {name: string; alias?: string};
  writtenAt: Date;
  strangers: {up: number; down: number};
  upvoters: number[];
  downvoters: number[];
}

export interface StoredQuestion extends Voted {
  sku: string;
  sameQuestion: number[];
  comments: Voted[];
}

const DAY = 86_400_000;

/** What people ask about products, and what others answer. */
export class QuestionBook {
  private readonly bySku = new Map<string, StoredQuestion[]>();

  constructor(private readonly now: () => Date) {}

  /** Gives a product so many questions; without it, about every third product has one or two. */
  expect(sku: string, count: number): StoredQuestion[] {
    // A stream for questions alone: reviews seed theirs from other texts, so neither shifts the
    // other. The order of draws below decides what each question gets, and an extra draw changes
    // all that follow.
    const random = createRandom(hashText(`${sku} questions`));
    const remark = (id: string, body: string, oldest: number): Voted => ({
      id,
      body,
      author: writeAuthor(random),
      writtenAt: new Date(this.now().getTime() - random.between(DAY, oldest * DAY)),
      strangers: {up: random.between(0, 9), down: random.between(0, 2)},
      upvoters: [],
      downvoters: [],
    });
    const questions = Array.from({length: count}, (_, index): StoredQuestion => {
      const id = `${sku}.q${index + 1}`;
      // Neighbouring indexes give neighbouring texts, so questions of one product repeat only
      // after the whole list of texts is used up. With more than two questions the first gets
      // three answers; otherwise each gets one or none.
      return {
        ...remark(id, writeQuestion(index + hashText(sku)), 300),
        sku,
        sameQuestion: [],
        comments: Array.from(
          {length: index === 0 && count > 2 ? 3 : random.between(0, 1)},
          (_unused, position) => remark(`${id}.${position + 1}`, writeAnswer(random), 30),
        ),
      };
    });
    this.bySku.set(sku, questions);
    return questions;
  }

  of(sku: string): StoredQuestion[] {
    const hash = hashText(sku);
    // A hash of 7 gives no questions, 6 gives one and 9 gives two. An empty list is stored too and
    // is not nullish, so a product set to zero questions stays without them.
    return this.bySku.get(sku) ?? this.expect(sku, hash % 3 ? 0 : (hash % 2) + 1);
  }

  ask(sku: string, body: string, author: {name: string; alias?: string}) {
    // Going through of() generates the product's own questions first; the new one is then added
    // behind them.
    this.of(sku).push({
      id: randomUUID().slice(0, 13),
      sku,
      body,
      author,
      writtenAt: this.now(),
      strangers: {up: 0, down: 0},
      upvoters: [],
      downvoters: [],
      sameQuestion: [],
      comments: [],
    });
  }

  findQuestion(id: string): StoredQuestion | undefined {
    return this.near(id).find(question => question.id === id);
  }

  findComment(id: string): Voted | undefined {
    return this.near(id)
      .flatMap(question => question.comments)
      .find(comment => comment.id === id);
  }

  /**
   * All questions that have been created so far. The ids of generated ones begin with their product, whose
   * questions are created first if necessary.
   */
  private near(id: string): StoredQuestion[] {
    // Ids look like "sku.q2" for a question and "sku.q2.1" for an answer, so the part before the
    // first dot is the sku. Ids made by ask() are cut from a UUID, have no dot and need nothing
    // generated.
    if (id.includes('.q')) {
      this.of(id.split('.')[0]);
    }
    return [...this.bySku.values()].flat();
  }
}

/**
 * Strangers and customers together: 4 strangers and 2 customers give 6 upvotes.
 */
const counted = ({strangers, upvoters, downvoters}: Voted) => ({
  upvotes: strangers.up + upvoters.length,
  downvotes: strangers.down + downvoters.length,
});

export function drawQuestion(question: StoredQuestion): ProductQuestion {
  return {
    _id: question.id,
    productSku: question.sku,
    body: question.body,
    date: question.writtenAt.toISOString(),
    customer: question.author,
    community: counted(question),
    customers_upvoting: question.upvoters,
    customers_downvoting: question.downvoters,
    customers_sameQuestion: question.sameQuestion,
    children: question.comments.map(drawComment),
  };
}

/**
 * Unlike a question, an answer shows its author without the alias and carries the voters' ids
 * inside `community`.
 */
export function drawComment(comment: Voted): QuestionComment {
  return {
    _id: comment.id,
    customer: {name: comment.author.name},
    date: comment.writtenAt.toISOString(),
    body: comment.body,
    community: {
      ...counted(comment),
      customers_upvoting: comment.upvoters,
      customers_downvoting: comment.downvoters,
    },
  };
}
