import type {Id} from '@/models/common';

/** "." and ".." lead up in a path, encoded or not: encoded twice they are a name that nobody has. */
const encodeSegment = (value: Id) =>
  encodeURIComponent(value).replace(/^\.{1,2}$/, dots => dots.replaceAll('.', '%252E'));

/**
 * A request's path, in which each inserted value stays one segment or one value of the query, whatever it holds:
 * pathOf`oms/orders/${id}/rma?source=${source}`.
 */
export const pathOf = (texts: TemplateStringsArray, ...values: Id[]): string =>
  String.raw({raw: texts}, ...values.map(encodeSegment));
