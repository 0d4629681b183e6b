/** Flags come in two forms, and what is empty or off may be missing. */
const written = (value: unknown) => String(value === true ? 1 : value || '').trim();

const isEqual = (one: object, other: object, keys: string[]) =>
  keys.every(
    key =>
      written((one as Record<string, unknown>)[key]) === written((other as Record<string, unknown>)[key]),
  );

/** Whether a record of the backend holds each value that was sent. */
export const holds = (record: object, sent: object): boolean => isEqual(record, sent, Object.keys(sent));

/**
 * Whether the backend has changed a record as it was told. Throws if the record is neither as it was sent nor as it was
 * before: the backend writes some values in its own way.
 */
export function isChanged(record: object, sent: object, before: object): boolean {
  if (holds(record, sent)) {
    return true;
  }
  if (isEqual(record, before, Object.keys(sent))) {
    return false;
  }
  throw new Error('The record has changed in another way');
}
