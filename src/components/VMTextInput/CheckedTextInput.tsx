import {useState} from 'react';

import {ErrorSign} from '@/components/form/ErrorSign';

import {VMTextInput, type VMTextInputProps} from './VMTextInput';

interface CheckedTextInputProps extends Omit<VMTextInputProps, 'hasError' | 'errorMessage' | 'icon'> {
  /** What is wrong with the value, if anything. */
  error: string | undefined;
  /** Shows the error at once: the form was sent. */
  isChecked?: boolean;
}

/** A required field that keeps its error to itself until something has been typed, or the field has been left. */
export function CheckedTextInput({
  error,
  isChecked = false,
  onChange,
  onBlur,
  ...input
}: CheckedTextInputProps) {
  const [isTouched, setIsTouched] = useState(false);
  const shownError = isTouched || isChecked ? error : undefined;
  return (
    <VMTextInput
      {...input}
      required
      hasError={shownError !== undefined}
      errorMessage={shownError}
      icon={shownError && <ErrorSign />}
      onChange={text => {
        setIsTouched(true);
        onChange?.(text);
      }}
      onBlur={() => {
        setIsTouched(true);
        onBlur?.();
      }}
    />
  );
}
