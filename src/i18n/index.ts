import {roTranslation} from './ro/roTranslation';
import type {TextInsertions, TextKey} from './textKeys';

export type {TextKey} from './textKeys';

/** The English texts are loaded on demand. No screen offers them. */
const tables = {ro: roTranslation, en: () => import('./en/enTranslation')};
/** The one language of the app; a text that its table lacks is not looked for in another. */
const texts = tables.ro;

type TextValue = string | number | null | undefined;
type TextValues = Readonly<Record<string, TextValue>>;

/** Puts the values between "{{" and "}}" into a text, unescaped; one that is absent leaves nothing behind. */
const insertValues = (text: string, values: TextValues): string =>
  text.replace(/{{\s*(\w+)\s*}}/g, (_, name: string) => String(values[name] ?? ''));

const own = (record: unknown, level: string): unknown =>
  typeof record === 'object' && record !== null && Object.hasOwn(record, level)
    ? (record as Record<string, unknown>)[level]
    : undefined;

/**
 * Like `t`, for keys that are built at run time or come from the shop's settings. A missing entry is an
 * empty text. A text that isn't a key is returned as it is, with its values inserted.
 */
export const findText = (key: string | null | undefined, values: TextValues = {}): string => {
  if (!key) {
    return '';
  }
  const namespaceEnd = key.indexOf(':');
  const namespace = own(texts, key.slice(0, namespaceEnd));
  if (namespaceEnd < 0 || namespace === undefined) {
    return insertValues(key, values);
  }
  const text = key
    .slice(namespaceEnd + 1)
    .split(/[:.]/)
    .reduce(own, namespace);
  return typeof text === 'string' ? insertValues(text, values) : '';
};

/** The text of a key, with a value for each of its insertions. */
export const t = <Key extends TextKey>(
  key: Key,
  ...[values]: [TextInsertions<Key>] extends [never] ? [] : [values: Record<TextInsertions<Key>, TextValue>]
): string => findText(key, values);
