import {useWatch} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {SheetForm} from '@/components/form/SheetForm';
import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {ErrorNotice} from '@/features/session/form/Notice';
import {PasswordField} from '@/features/session/form/PasswordField';
import {PasswordComplexity} from '@/features/session/PasswordComplexity/PasswordComplexity';
import {t} from '@/i18n';

import {type PasswordForm, useChangePassword} from './useChangePassword';

interface ChangePasswordProps {
  onCancel: () => void;
  onDone: () => void;
}

const texts = {
  oldPassword: 'myAccount:information:changePassword:oldPassword',
  newPassword: 'myAccount:information:changePassword:newPassword',
  passwordConfirm: 'myAccount:information:changePassword:newPassword_confirm',
} as const;

export function ChangePassword({onCancel, onDone}: ChangePasswordProps) {
  const {form, rules, isValid, isSaving, failure, save} = useChangePassword(onDone);
  const newPassword = useWatch({control: form.control, name: 'newPassword'});

  const field = (name: keyof PasswordForm, next?: keyof PasswordForm) => ({
    control: form.control,
    name,
    rules: rules[name],
    labelText: t(`${texts[name]}:label`),
    placeholderText: t(`${texts[name]}:placeholder`),
    testID: `${name}Field`,
    ...(next
      ? {
          returnKeyType: 'next' as const,
          submitBehavior: 'submit' as const,
          onSubmitEditing: () => form.setFocus(next),
        }
      : {onSubmitEditing: save}),
  });

  return (
    <View style={styles.sheet}>
      <SheetForm
        control={form.control}
        title={t('myAccount:information:changePassword:title')}
        secondaryButton={t('myAccount:information:changePassword:buttons:cancel')}
        onPressSecondaryButton={onCancel}
        primaryButton={t('myAccount:information:saveButton')}
        primaryButtonAccessibilityLabel="ChangePassword/Save"
        isPrimaryButtonDisabled={!isValid}
        onPressPrimaryButton={save}
        loading={false}
      >
        <PasswordField {...field('oldPassword', 'newPassword')} />
        <PasswordField {...field('newPassword', 'passwordConfirm')} textContentType="newPassword" />
        <PasswordComplexity password={newPassword} extraSpace={2.2} />
        <PasswordField {...field('passwordConfirm')} textContentType="newPassword" />
        <ErrorNotice html={failure} testID="ChangePassword/Error" />
      </SheetForm>
      {isSaving && <SpinnerLayer testID="ChangePassword/Saving" />}
    </View>
  );
}

const styles = StyleSheet.create({sheet: {flex: 1}});
