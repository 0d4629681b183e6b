import {SelectField} from '@/components/form/SelectField';

import {
  type ContactSchema,
  type ContactSubjectIndex,
  type ContactSubjectOption,
  getContactOptionsForField,
  getPrevContactFieldKey,
} from './contactSchema';

export type ChosenSubjects = Partial<Record<string, ContactSubjectOption>>;

interface SubjectFieldsProps {
  schema: ContactSchema;
  index: ContactSubjectIndex;
  chosen: ChosenSubjects;
  onChoose: (chosen: ChosenSubjects) => void;
}

/** What the request is about, level by level: each choice shows the next field. */
export function SubjectFields({schema: {order}, index, chosen, onChoose}: SubjectFieldsProps) {
  const selections = Object.fromEntries(order.map(({field}) => [field, chosen[field]?.value]));
  const isShown = (field: string, level: number) =>
    level === 1 || chosen[getPrevContactFieldKey(field, order) ?? ''] !== undefined;

  /** Changing a level clears the levels below it. */
  const choose = (field: string, option: ContactSubjectOption | undefined) => {
    const position = order.findIndex(level => level.field === field);
    const kept = order.slice(0, position).map(level => [level.field, chosen[level.field]]);
    onChoose({...Object.fromEntries(kept), [field]: option});
  };

  return order
    .filter(({field, level}) => isShown(field, level))
    .map(({field, label}) => {
      const options = getContactOptionsForField(field, selections, order, index);
      return (
        <SelectField
          key={field}
          label={label}
          placeholder={`Selectați ${label.toLowerCase()}`}
          sheetTitle={label}
          choices={options}
          value={selections[field]}
          disabled={options.length === 0}
          testID={`Contact/${field}`}
          onChange={value =>
            choose(
              field,
              options.find(option => option.value === value),
            )
          }
        />
      );
    });
}
