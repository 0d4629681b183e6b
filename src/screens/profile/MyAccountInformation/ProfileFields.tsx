import type {UseFormReturn} from 'react-hook-form';

import {FormTextField} from '@/components/form/FormTextField';
import {useFormRules} from '@/components/form/useFormRules';
import {EmailField} from '@/features/session/form/EmailField';
import {t} from '@/i18n';
import {isIOS} from '@/theme/scaling';

import {type ProfileForm, profileRules} from './profile';

/** No suggestions: a dictionary corrects names to words. */
const nameKeyboard = {keyboardType: isIOS ? 'ascii-capable' : 'visible-password'} as const;

interface ProfileFieldsProps {
  form: UseFormReturn<ProfileForm>;
  /** The telephone is typed here too. */
  hasPhone: boolean;
}

export function ProfileFields({form, hasPhone}: ProfileFieldsProps) {
  const phoneRules = useFormRules('phoneNumber');
  const field = (name: Exclude<keyof ProfileForm, 'hasTwoSteps'>, next?: keyof ProfileForm) => ({
    control: form.control,
    name,
    required: true,
    labelText: t(`register:formStrings:${name}:label`),
    placeholderText: t(`register:formStrings:${name}:placeholder`),
    testID: `${name}Field`,
    ...(next && {
      returnKeyType: 'next' as const,
      submitBehavior: 'submit' as const,
      onSubmitEditing: () => form.setFocus(next),
    }),
  });

  return (
    <>
      <FormTextField
        {...field('lastName', 'firstName')}
        {...nameKeyboard}
        rules={profileRules.lastName}
        textContentType="familyName"
        autoComplete="family-name"
      />
      <FormTextField
        {...field('firstName', 'alias')}
        {...nameKeyboard}
        rules={profileRules.firstName}
        textContentType="givenName"
        autoComplete="given-name"
      />
      <FormTextField {...field('alias', 'email')} {...nameKeyboard} rules={profileRules.alias} />
      <EmailField {...field('email', hasPhone ? 'mobile' : undefined)} rules={profileRules.email} />
      {hasPhone && (
        <FormTextField
          {...field('mobile')}
          rules={phoneRules}
          keyboardType="phone-pad"
          textContentType="telephoneNumber"
          autoComplete="tel"
        />
      )}
    </>
  );
}
