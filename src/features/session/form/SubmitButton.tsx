/*
 * Gives `VMButton` the look of a form's main action, with disabled colours from the theme.
 */
import {VMButton, type VMButtonProps} from '@/components/VMButton/VMButton';
import {useTheme} from '@/theme/useTheme';

/** The submit button of a form. */
export function SubmitButton(props: VMButtonProps) {
  const {roles} = useTheme();
  // The caller's props come last, so they win over these.
  return (
    <VMButton
      look="filled"
      size="medium"
      disabledStyle={{backgroundColor: roles.disabled, borderColor: roles.disabled}}
      buttonTextStyle={props.disabled && {color: roles.disabledText}}
      {...props}
    />
  );
}
