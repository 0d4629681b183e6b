// Answers don't always hold what their types promise: an empty list may come as `{}`, an empty text as `false`.

export const asText = (value: unknown): string => (typeof value === 'string' ? value : '');

export const asList = <Item>(value: readonly Item[] | null | undefined): readonly Item[] =>
  Array.isArray(value) ? value : [];
