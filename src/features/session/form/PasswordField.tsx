/*
 * Wraps `FormTextField` with the defaults of a password and an eye button that unmasks the text.
 * Whether the text is revealed is state of this component: it sets both the masking and the look
 * of the eye, and the form's value isn't touched by it. A caller's props are applied last and so
 * replace the defaults, `renderIcon` included.
 */
import {useState} from 'react';
import type {FieldValues} from 'react-hook-form';

import {ErrorSign} from '@/components/form/ErrorSign';
import {FormTextField, type FormTextFieldProps} from '@/components/form/FormTextField';
import {Subject} from '@/components/Touchable/Subject';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import {touchArea} from '@/platform/touchArea';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

import {LoginScreenIds} from '../testIds';

interface PasswordFieldProps<Values extends FieldValues> extends FormTextFieldProps<Values> {
  /** Shows an error icon instead of the eye while the required password is empty. */
  marksMissing?: boolean;
}

/** A password field with a button to show the text. */
export function PasswordField<Values extends FieldValues>({
  marksMissing = false,
  ...fieldProps
}: PasswordFieldProps<Values>) {
  // Each mounted field has its own state and starts masked, so two password fields in one form are
  // revealed separately.
  const [isRevealed, setIsRevealed] = useState(false);
  // Only an error of type `required` can replace the eye. After any other error there is typed
  // text that the customer may want to check, so the button stays.
  return (
    <FormTextField
      required
      labelText={t('register:formStrings:password:label')}
      placeholderText={t('register:formStrings:password:placeholder')}
      textContentType="password"
      testID="passwordField"
      password={!isRevealed}
      renderIcon={error =>
        marksMissing && error?.type === 'required' ? (
          <ErrorSign />
        ) : (
          <Subject value={fieldProps.labelText}>
            <RevealButton isRevealed={isRevealed} onPress={() => setIsRevealed(!isRevealed)} />
          </Subject>
        )
      }
      {...fieldProps}
    />
  );
}

/**
 * The label is the same in both states, so `isPressed` has to tell them apart.
 */
function RevealButton({isRevealed, onPress}: {isRevealed: boolean; onPress: () => void}) {
  const {colors} = useTheme();
  return (
    <Touchable
      label="Arata parola"
      isPressed={isRevealed}
      testID={LoginScreenIds.RevealPassword}
      {...touchArea(sharedStyles.hitSlop)}
      onPress={onPress}
    >
      <VMIconFont name={isRevealed ? 'eye-active' : 'eye-inactive'} size={30} color={colors.primaryColor} />
    </Touchable>
  );
}
