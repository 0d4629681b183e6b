import {useState} from 'react';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {useTheme} from '@/theme/useTheme';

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
  const {colors} = useTheme();
  const [isTouched, setIsTouched] = useState(false);
  const shownError = isTouched || isChecked ? error : undefined;
  return (
    <VMTextInput
      {...input}
      required
      hasError={shownError !== undefined}
      errorMessage={shownError}
      icon={shownError && <VMIconFont name="error" size={25} color={colors.primaryColor} />}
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
