import type {CrmSubjects} from '@/models/content';
import {replaceDiacritics} from '@/utils/text';

type LevelField = CrmSubjects['levels']['fields'][number];

/** The levels on which a subject is chosen, from the top. */
export interface ContactSchema {
  order: LevelField[];
  byField: Partial<Record<string, LevelField>>;
  validLevels: ReadonlySet<number>;
}

export interface ContactSubjectOption {
  value: string;
  label: string;
  level: number;
  parentId: string | null;
  /** Can be chosen, but is sent as null. */
  isFake: boolean;
}

export interface ContactSubjectIndex {
  byLevel: ReadonlyMap<number, ContactSubjectOption[]>;
  byParent: ReadonlyMap<string, ContactSubjectOption[]>;
}

/** By level field: the `value` of its chosen option. */
export type Selections = Partial<Record<string, string>>;

export function buildContactSchema(levels: CrmSubjects['levels'] | undefined): ContactSchema {
  const order = (levels?.fields ?? []).filter(({level}) => level >= 1).sort((a, b) => a.level - b.level);
  return {
    order,
    byField: Object.fromEntries(order.map(field => [field.field, field])),
    validLevels: new Set(order.map(({level}) => level)),
  };
}

// On phones `localeCompare` looks its language up at each call, which takes a second for a few hundred subjects.
const romanian = new Intl.Collator('ro', {sensitivity: 'base'});

/** For the language "ă" is a letter after "a"; whoever looks for a subject doesn't mind. */
const compareLabels = (one: ContactSubjectOption, other: ContactSubjectOption) =>
  romanian.compare(replaceDiacritics(one.label), replaceDiacritics(other.label));

function add<Key>(lists: Map<Key, ContactSubjectOption[]>, key: Key, option: ContactSubjectOption) {
  lists.set(key, [...(lists.get(key) ?? []), option]);
}

export function indexContactSubjects(
  types: CrmSubjects['types'] | undefined,
  validLevels: ContactSchema['validLevels'],
): ContactSubjectIndex {
  const byLevel = new Map<number, ContactSubjectOption[]>();
  const byParent = new Map<string, ContactSubjectOption[]>();
  const options = (types ?? [])
    .filter(({Level}) => validLevels.has(Level))
    .map(({SubjectId, Title, Level, ParentSubjectId, IsFake}) => ({
      value: SubjectId,
      label: Title.trim(),
      level: Level,
      parentId: ParentSubjectId,
      isFake: Boolean(IsFake),
    }))
    .sort(compareLabels);
  for (const option of options) {
    add(byLevel, option.level, option);
    if (option.parentId) {
      add(byParent, option.parentId, option);
    }
  }
  return {byLevel, byParent};
}

export function getPrevContactFieldKey(field: string, order: ContactSchema['order']): string | undefined {
  const position = order.findIndex(level => level.field === field);
  return position > 0 ? order[position - 1].field : undefined;
}

/** The top level offers all its subjects, any other one those that refine the choice before it. */
export function getContactOptionsForField(
  field: string,
  selections: Selections,
  order: ContactSchema['order'],
  {byLevel, byParent}: ContactSubjectIndex,
): ContactSubjectOption[] {
  const level = order.find(known => known.field === field)?.level;
  if (level === undefined) {
    return [];
  }
  if (level === 1) {
    return byLevel.get(1) ?? [];
  }
  const parent = selections[getPrevContactFieldKey(field, order) ?? ''];
  return (parent !== undefined && byParent.get(parent)) || [];
}

/** What is sent for each level field. */
export const buildPayloadSelections = (
  order: ContactSchema['order'],
  chosen: Partial<Record<string, ContactSubjectOption>>,
): Record<string, string | null> =>
  Object.fromEntries(
    order.map(({field}) => {
      const option = chosen[field];
      return [field, option && !option.isFake ? option.value : null];
    }),
  );
