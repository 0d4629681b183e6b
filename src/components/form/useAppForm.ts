import {type FieldValues, useForm, type UseFormProps} from 'react-hook-form';

/**
 * `useForm` as the app's forms need it. `values` may arrive late, such as a customer's record: they fill the fields that
 * nobody has changed yet. After a refused submission the `FormScrollView` moves to the first wrong field.
 */
export const useAppForm = <Values extends FieldValues>(options: UseFormProps<Values>) =>
  useForm<Values>({
    mode: 'onChange',
    shouldFocusError: false,
    resetOptions: {
      keepDirtyValues: true,
      keepErrors: true,
      keepIsSubmitted: true,
      keepSubmitCount: true,
      keepTouched: true,
    },
    ...options,
  });
