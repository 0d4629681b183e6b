/** Flags come in two forms, and what is empty or off may be missing. */
const written = (value: unknown) => String(value === true ? 1 : value || '').trim();

/** Whether a record of the backend holds each value that was sent. */
export const holds = (record: object, sent: object): boolean =>
  Object.entries(sent).every(
    ([key, value]) => written((record as Record<string, unknown>)[key]) === written(value),
  );
