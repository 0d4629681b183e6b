/*
 * Turns the query of a product listing into a ListingQuery and refuses with 400 what it can't
 * read. Filters are gathered by attribute, sorting is checked against fixed choices, and readPrice
 * handles both price bounds.
 */
import type {FastifyRequest} from 'fastify';

import {refuse} from '../core/refusals';
import {queryCount, queryList, queryText} from '../core/requests';
import type {ListingQuery} from '../world/catalogue/listing';

const SORTS = [
  'name',
  'price',
  'lowest_price',
  'best_buy',
  'best_deal',
  'reviews_count',
  'relevance',
  'resealed_count',
];

/**
 * A larger size is cut down to this: 500 becomes 100.
 */
const LARGEST_PAGE = 100;

/** "filter=brand:11_12&filter=culoare:negru&min_price=100&sort=price&dir=asc&page=2&size=12" */
export function readListingQuery(request: FastifyRequest): ListingQuery {
  const filters = new Map<string, string[]>();
  for (const text of queryList(request, 'filter').filter(Boolean)) {
    const colon = text.indexOf(':');
    // Covers a missing colon (-1) and an empty attribute name (0).
    if (colon < 1) {
      throw refuse(400, `The filter "${text}" must read attribute:value.`);
    }
    const attribute = text.slice(0, colon);
    // Repeated attributes add up: "brand:11_12" and then "brand:13" give 11, 12 and 13. Later
    // colons stay in the value.
    filters.set(attribute, [...(filters.get(attribute) ?? []), ...text.slice(colon + 1).split('_')]);
  }
  const sort = queryText(request, 'sort') || undefined;
  const direction = queryText(request, 'dir') || undefined;
  if (sort && !SORTS.includes(sort)) {
    throw refuse(400, `There is no sorting by "${sort}".`);
  }
  if (direction && direction !== 'asc' && direction !== 'desc') {
    throw refuse(400, 'The direction of sorting is "asc" or "desc".');
  }
  return {
    filters,
    leastPrice: readPrice(request, 'min_price'),
    mostPrice: readPrice(request, 'max_price'),
    sort,
    direction: direction as ListingQuery['direction'],
    page: queryCount(request, 'page', 1, 1),
    size: Math.min(LARGEST_PAGE, queryCount(request, 'size', 12, 1)),
  };
}

function readPrice(request: FastifyRequest, key: string): number | undefined {
  const text = queryText(request, key);
  // Without this, an empty text would become the price 0.
  if (!text) {
    return undefined;
  }
  const price = Number(text);
  // Written as a negation so that NaN, from a text like "abc", is refused along with negative
  // numbers.
  if (!(price >= 0)) {
    throw refuse(400, `"${key}" in the query must be a price.`);
  }
  return price;
}
