import type {Id} from '@/models/common';

/**
 * Converts a value of the backend to its declared type, or throws if that is impossible. The backend omits fields,
 * sends `null` for them, `{}` for an empty list and `{"1": …}` for a list whose first entry was removed.
 */
export type Form<Value> = (value: unknown) => Value;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Anything else than a text or a number becomes an empty text. */
export const text: Form<string> = value =>
  typeof value === 'string' ? value : typeof value === 'number' ? String(value) : '';

/** Required: entries without an id are dropped. */
export function id<Value extends Id>(value: unknown): Value {
  if ((typeof value === 'string' && value !== '') || typeof value === 'number') {
    return value as Value;
  }
  throw new TypeError('A record has nothing to be found by');
}

export const number: Form<number> = value => {
  const amount = typeof value === 'string' && value !== '' ? Number(value) : value;
  if (typeof amount !== 'number' || Number.isNaN(amount)) {
    throw new TypeError('A number was expected');
  }
  return amount;
};

/** The backend writes yes and no as booleans, as 1 and 0, and as texts of these. */
export const flag: Form<boolean> = value => Boolean(value) && value !== '0' && value !== 'false';

/** For values that the app only passes on. */
export const anything = <Value>(value: unknown) => value as Value;

function readable<Value>(form: Form<Value>, value: unknown): Value | undefined {
  try {
    return form(value);
  } catch {
    return undefined;
  }
}

/** An optional field. Invalid values are treated as missing. */
export const optional =
  <Value>(form: Form<Value>): Form<Value | undefined> =>
  value =>
    value === undefined || value === null ? undefined : readable(form, value);

const isNumbered = (value: unknown) => isRecord(value) && Object.keys(value).every(key => /^\d+$/.test(key));

/** A required field that has a sensible value when the backend omits it. */
export const withDefault =
  <Value>(form: Form<Value>, value: NoInfer<Value>): Form<Value> =>
  given =>
    optional(form)(given) ?? value;

/** A list without its invalid entries. Anything else than a list becomes an empty one. */
export const listOf =
  <Item>(form: Form<Item>): Form<Item[]> =>
  value => {
    const entries: unknown[] = Array.isArray(value) ? value : isNumbered(value) ? Object.values(value!) : [];
    return entries.map(entry => readable(form, entry)).filter(entry => entry !== undefined);
  };

/** Records by key. Anything else than an object becomes an empty one. */
export const recordsOf =
  <Item>(form: Form<Item>): Form<Record<string, Item>> =>
  value => {
    const entries = Object.entries(isRecord(value) ? value : {}).map(([key, entry]) => [
      key,
      readable(form, entry),
    ]);
    return Object.fromEntries(entries.filter(([, entry]) => entry !== undefined));
  };

/** The fields that must be normalised: lists, records and required texts, which screens use without checks. */
type ToForm<Value> = {
  [Name in keyof Value]-?: unknown extends Value[Name]
    ? never
    : NonNullable<Value[Name]> extends object
      ? Name
      : string extends Value[Name]
        ? undefined extends Value[Name]
          ? never
          : number extends Value[Name]
            ? never
            : Name
        : never;
}[keyof Value];

/** A number may be missing, whatever its type says, and isn't checked to be one of a few. */
type MemberForm<Member> = Form<NonNullable<Member> extends number ? number | undefined : Member>;

type MemberForms<Value> = {[Name in ToForm<Value>]: Form<Value[Name]>} & {
  [Name in keyof Value]?: MemberForm<Value[Name]>;
};

/** Normalises the given fields of a record. The others stay unchanged. */
export const recordOf =
  <Value extends object>(members: MemberForms<NoInfer<Value>>): Form<Value> =>
  value => {
    if (!isRecord(value)) {
      throw new TypeError('A record was expected');
    }
    const record = {...value};
    for (const [name, form] of Object.entries(members as Record<string, Form<unknown>>)) {
      const member = form(value[name]);
      if (member !== undefined || name in value) {
        record[name] = member;
      }
    }
    return record as Value;
  };
