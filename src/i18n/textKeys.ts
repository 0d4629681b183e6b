/*
 * Derives the valid text keys, and the values each one needs, from the Romanian table itself. One
 * set of types lists the paths; another follows a path to its text and picks out the insertions.
 * This works because the texts are declared `as const`: widened to `string`, they would no longer
 * show the names in them.
 */
import type {roTranslation} from './ro/roTranslation';

type Texts = typeof roTranslation;
type Separator = ':' | '.';

/**
 * For a list of texts, leaving out the keys of an empty tuple removes `length` and the methods and
 * keeps the indexes "0", "1" and so on. The parameter hides the outer `Texts` here.
 */
type PathsOf<Texts> = Texts extends readonly string[]
  ? Exclude<keyof Texts, keyof []> & string
  : {
      [Level in keyof Texts & (string | number)]: Texts[Level] extends string
        ? `${Level}`
        : `${Level}${Separator}${PathsOf<Texts[Level]>}`;
    }[keyof Texts & (string | number)];

/** Every text of the table, by its namespace and path: "misc:continue", "myAccount:stores:details:days.5". */
export type TextKey = {[Namespace in keyof Texts]: `${Namespace}:${PathsOf<Texts[Namespace]>}`}[keyof Texts];

/**
 * A path holds "5" where the record's key is the number 5, so the second branch turns the text
 * back into a number.
 */
type At<Texts, Level extends string> = Level extends keyof Texts
  ? Texts[Level]
  : Level extends `${infer Index extends keyof Texts & number}`
    ? Texts[Index]
    : never;

/**
 * "register:errors:maxLength" goes down through `register` and `errors`, then reads `maxLength`,
 * which has no separator left.
 */
type TextAt<Texts, Path extends string> = Path extends `${infer Level}${Separator}${infer Rest}`
  ? TextAt<At<Texts, Level>, Rest>
  : At<Texts, Path>;

/**
 * Collects names until no "{{" is left. Spaces inside the braces would become part of the name, so
 * texts have to be written without them.
 */
type InsertionsOf<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | InsertionsOf<Rest>
  : never;

/** Names between "{{" and "}}" in the text of a key. */
export type TextInsertions<Key extends TextKey> = InsertionsOf<TextAt<Texts, Key>>;
