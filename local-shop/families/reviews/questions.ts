/*
 * Lists the questions about products, stores new ones, and keeps votes and the marks of customers
 * who have the same question. Listing and reporting are open to guests, while the routes that
 * change something require a customer. Votes and marks are written straight onto the objects found
 * in the book, so the next list shows them without a separate step of saving.
 */
import type {FastifyInstance} from 'fastify';

import {vote} from './votes';
import type {Page, ProductQuestion} from '../../../src/models/reviews';
import {refuse} from '../../core/refusals';
import {bodyRecord, bodyText, queryCount, queryList, queryText, requireCustomer} from '../../core/requests';
import {drawComment, drawQuestion, type StoredQuestion} from '../../world/reviews/QuestionBook';
import type {World} from '../../world/World';

type Identified = {Params: {id: string}};

export function registerQuestions(app: FastifyInstance, {questions, catalogue}: World) {
  app.get('/review/questions', async (request): Promise<Page<ProductQuestion>> => {
    const limit = queryCount(request, 'limit', 5, 1);
    const page = queryCount(request, 'page', 0);
    const ups = ({strangers, upvoters}: StoredQuestion) => strangers.up + upvoters.length;
    // A code given twice would bring its questions twice, hence the set. Questions of several
    // products are joined before sorting, so a page can mix them, and the joined array is new, so
    // the book keeps its order.
    const all = [...new Set(queryList(request, 'productSku'))]
      .flatMap(sku => questions.of(sku))
      .sort((one, other) =>
        queryText(request, 'sortBy') === 'upvotes'
          ? ups(other) - ups(one)
          : other.writtenAt.getTime() - one.writtenAt.getTime(),
      );
    // With 11 questions and a limit of 5, page 2 holds the last one and total_pages is 3; with
    // none it is 1.
    return {
      items: all.slice(page * limit, (page + 1) * limit).map(drawQuestion),
      meta: {page, total_pages: Math.max(1, Math.ceil(all.length / limit))},
    };
  });

  app.post('/review/questions', async request => {
    const customer = requireCustomer(request);
    const body = bodyRecord(request);
    const article = catalogue.article(bodyText(body, 'sku'));
    if (!article) {
      throw refuse(400, 'Produsul nu există.');
    }
    // The question goes under the article's own code, which may not be the code that was sent. A
    // text shorter than 6 characters throws before anything is stored.
    questions.ask(article.sku, bodyText(body, 'body', {least: 6, most: 3000}), {
      name: `${customer.first_name} ${customer.last_name}`,
      alias: customer.alias,
    });
    return {success: true};
  });

  for (const direction of ['up', 'down'] as const) {
    app.put<Identified>(`/review/questions/${direction}vote/:id`, async request => {
      const customer = requireCustomer(request);
      // The id may belong to a question or to a comment under one, and questions are tried first.
      // The 404 comes only when neither has it.
      const question = questions.findQuestion(request.params.id);
      if (question) {
        // A question's vote comes without a body.
        vote(question, customer.id, direction, {[`${direction}votes`]: 1});
        return {success: true};
      }
      const comment = questions.findComment(request.params.id);
      if (!comment) {
        throw refuse(404, 'Întrebarea nu există.');
      }
      // A comment's vote does read the body, so -1 takes it back and anything but 1 or -1 is
      // refused.
      vote(comment, customer.id, direction, bodyRecord(request));
      return drawComment(comment);
    });
  }

  // A GET that writes. The customer is taken from the session; the customer id and the flag that
  // the app adds to the address are not read.
  app.get<Identified>('/review/questions/sameQuestion/:id', async request => {
    const customer = requireCustomer(request);
    const question = questions.findQuestion(request.params.id);
    if (!question) {
      throw refuse(404, 'Întrebarea nu există.');
    }
    // Keeps each customer in the list once, however often the request is repeated.
    if (!question.sameQuestion.includes(customer.id)) {
      question.sameQuestion.push(customer.id);
    }
    return {success: true};
  });

  // Answers with success for any id, without looking it up or storing anything.
  app.get<Identified>('/review/questions/report/:id', async () => ({success: true}));
}
