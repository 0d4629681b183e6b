/** Flags and numbers may come as texts, and missing texts as `null`. */
const written = (value: unknown) => String(typeof value === 'boolean' ? Number(value) : (value ?? '')).trim();

/** Whether a record of the backend holds each value that was sent. */
export const holds = (record: object, sent: object): boolean =>
  Object.entries(sent).every(
    ([key, value]) => written((record as Record<string, unknown>)[key]) === written(value),
  );
