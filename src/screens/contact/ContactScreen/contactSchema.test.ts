import {
  buildContactSchema,
  buildPayloadSelections,
  getContactOptionsForField,
  getPrevContactFieldKey,
  indexContactSubjects,
} from './contactSchema';

const field = (name: string, level: number) => ({field: name, label: name, level});
const subject = (SubjectId: string, Title: string, Level: number, ParentSubjectId = '', IsFake = false) => ({
  SubjectId,
  Title,
  Level,
  ParentSubjectId,
  IsFake,
});

const schema = buildContactSchema({
  fields: [field('motive', 2), field('hidden', 0), field('type', 1), field('submotive', 4)],
});
const index = indexContactSubjects(
  [
    subject('z', 'Zgomot', 1),
    subject('a', ' Ăsta ', 1),
    subject('b', 'asta', 1),
    subject('r', 'Retur', 2, 'z'),
    subject('n', 'Niciunul', 2, 'z', true),
    subject('x', 'Alt nivel', 3, 'z'),
    subject('d', 'Direct', 4, 'z'),
  ],
  schema.validLevels,
);
const offered = (name: string, selections = {}) =>
  getContactOptionsForField(name, selections, schema.order, index).map(({value}) => value);

test('the levels stand in their order, each after the one that it refines', () => {
  expect(schema.order.map(level => level.field)).toEqual(['type', 'motive', 'submotive']);
  expect(getPrevContactFieldKey('submotive', schema.order)).toBe('motive');
  expect(getPrevContactFieldKey('type', schema.order)).toBeUndefined();
  expect(buildContactSchema(undefined).order).toEqual([]);
});

test('a level offers what refines the choice before it, in Romanian order', () => {
  expect(offered('type')).toEqual(['a', 'b', 'z']);
  expect(offered('motive')).toEqual([]);
  expect(offered('motive', {type: 'z'})).toEqual(['d', 'n', 'r']);
  expect(offered('hidden')).toEqual([]);
});

test('a subject that only fills its level is sent as null', () => {
  const [, none] = index.byParent.get('z')!;
  const [, , top] = index.byLevel.get(1)!;
  expect(buildPayloadSelections(schema.order, {type: top, motive: none})).toEqual({
    type: 'z',
    motive: null,
    submotive: null,
  });
});
