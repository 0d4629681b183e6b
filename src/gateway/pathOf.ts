import type {Id} from '@/models/common';

/** "." and ".." would change the path even when encoded. Encoded twice, they are an ordinary (unknown) name. */
const encodeSegment = (value: Id) =>
  encodeURIComponent(value).replace(/^\.{1,2}$/, dots => dots.replaceAll('.', '%252E'));

/**
 * A template tag for request paths, which encodes each inserted value as one path segment or query value:
 * pathOf`oms/orders/${id}/rma?source=${source}`.
 */
export const pathOf = (texts: TemplateStringsArray, ...values: Id[]): string =>
  String.raw({raw: texts}, ...values.map(encodeSegment));
