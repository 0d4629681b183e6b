// The backend sends `{}` for some empty lists and `false` for some empty texts.

export const asText = (value: unknown): string => (typeof value === 'string' ? value : '');

export const asList = <Item>(value: readonly Item[] | null | undefined): readonly Item[] =>
  Array.isArray(value) ? value : [];
