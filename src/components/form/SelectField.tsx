import {useState} from 'react';

import {ChoiceSheet} from '@/components/ChoiceSheet/ChoiceSheet';

import {PickerField, type PickerFieldProps} from './PickerField';

export interface Choice<Value> {
  value: Value;
  label: string;
}

export interface SelectFieldProps<Value> extends Omit<PickerFieldProps, 'selected' | 'onPress'> {
  choices: readonly Choice<Value>[];
  value: Value | undefined;
  /** The value's text; by default that of its choice. */
  selected?: string;
  onChange: (value: Value) => void;
  /** Above the choices; by default the placeholder. */
  sheetTitle?: string;
  sheetName?: string;
}

/** A field whose value is one of a few, which a sheet lists. */
export function SelectField<Value>({
  choices,
  value,
  selected = choices.find(choice => choice.value === value)?.label,
  onChange,
  sheetTitle,
  sheetName,
  ...field
}: SelectFieldProps<Value>) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PickerField {...field} selected={selected} onPress={() => setIsOpen(true)} />
      <ChoiceSheet
        name={sheetName}
        title={sheetTitle ?? field.placeholder ?? field.label}
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        choices={choices.map(({label}) => label)}
        chosen={selected}
        onChoose={position => onChange(choices[position].value)}
      />
    </>
  );
}
