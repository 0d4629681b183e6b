/*
 * Lays out the registration form and connects its inputs to the form state that the caller passes
 * in. The six text inputs take their shared props from one helper, which looks up the validation
 * rule, the translated texts and the following field by name. Values travel through `control` into
 * the form, and pressing the button calls `submit`, which validates before anything is sent. The
 * chosen country comes back through `setCountry` and changes the phone rule on the next render.
 */
import {useWatch} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {FormTextField} from '@/components/form/FormTextField';
import {TextLink} from '@/components/TextLink/TextLink';
import {VMNewsletterCheckbox} from '@/components/VMNewsletterCheckbox/VMNewsletterCheckbox';
import {VMTermsCheckbox} from '@/components/VMTermsCheckbox/VMTermsCheckbox';
import {EmailField} from '@/features/session/form/EmailField';
import {PasswordField} from '@/features/session/form/PasswordField';
import {PhoneField} from '@/features/session/form/PhoneField';
import {SubmitButton} from '@/features/session/form/SubmitButton';
import {PasswordComplexity} from '@/features/session/PasswordComplexity/PasswordComplexity';
import {t} from '@/i18n';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {getLoadingState} from '@/state/selectors';
import {DEFAULT_SIZE, EXTRA_LARGE_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {BiometricToggle} from './BiometricToggle';
import {TEXT_FIELDS, type TextFieldName} from './registration';
import type {useRegisterForm} from './useRegisterForm';
import {useRegistrationRules} from './useRegistrationRules';

/**
 * The props are exactly what `useRegisterForm` returns, so a value added to or removed from that
 * hook changes this component's props without a second type to maintain.
 */
export function RegisterForm({
  form,
  isInternational,
  country,
  setCountry,
  submit,
}: ReturnType<typeof useRegisterForm>) {
  const {control} = form;
  // The country reaches the rules only when foreign numbers are accepted. With `undefined` the
  // phone rule checks the number as typed, without a prefix.
  const rules = useRegistrationRules(form, isInternational ? country : undefined);
  // Subscribes to this one field, so that `PasswordComplexity` below gets the current text on each
  // keystroke rather than at validation time.
  const password = useWatch({control, name: 'password'});
  const isLoading = useSelector(getLoadingState);

  /** Common props of the text fields. The return key focuses the next one. */
  const field = (name: TextFieldName) => {
    // For 'email' (index 2) this is entry 3, 'mobile'. For 'password_confirm' (index 5) it is
    // entry 6, which doesn't exist, so `next` is undefined and the last field gets none of the
    // return key props below.
    const next = TEXT_FIELDS[TEXT_FIELDS.indexOf(name) + 1];
    return {
      control,
      name,
      rules: rules[name],
      required: true,
      labelText: t(`register:formStrings:${name}:label`),
      placeholderText: t(`register:formStrings:${name}:placeholder`),
      ...(next && {
        returnKeyType: 'next' as const,
        submitBehavior: 'submit' as const,
        // Works together with `submitBehavior: 'submit'`, which keeps the keyboard open while the
        // focus moves.
        onSubmitEditing: () => form.setFocus(next),
      }),
    };
  };

  return (
    <View>
      <FormTextField
        {...field('firstName')}
        textContentType="givenName"
        autoComplete="given-name"
        autoCapitalize="words"
        testID="firstNameField"
      />
      <FormTextField
        {...field('lastName')}
        textContentType="familyName"
        autoComplete="family-name"
        autoCapitalize="words"
        testID="lastNameField"
      />
      <EmailField {...field('email')} />
      <PhoneField {...field('mobile')} country={country} onSelectCountry={setCountry} />
      <PasswordField {...field('password')} textContentType="newPassword" />
      <PasswordComplexity password={password} extraSpace={1.5} />
      <PasswordField
        {...field('password_confirm')}
        textContentType="newPassword"
        testID="passwordConfirmField"
      />
      <BiometricToggle />
      <VMTermsCheckbox form={form} />
      <VMNewsletterCheckbox form={form} />
      <Text variant="caption">
        {t('register:gdprInfo')}{' '}
        <TextLink onPress={() => navigateTo(ScreenRoutes.GeneralDataProtectionRegulation)}>
          <Text variant="captionLabel" tone="primary">
            {t('register:gdpr')}.
          </Text>
        </TextLink>
      </Text>
      <View style={styles.button}>
        <SubmitButton accessabilityLabel="registerButton" disabled={isLoading} onPress={submit}>
          {t('register:registerText')}
        </SubmitButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({button: {marginTop: EXTRA_LARGE_SIZE, marginBottom: DEFAULT_SIZE}});
