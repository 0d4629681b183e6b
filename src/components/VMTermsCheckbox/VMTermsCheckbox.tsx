/*
 * Connects a checkbox to the caller's form and makes its label, which contains a link, toggle the
 * value. The form owns the value; `toggle` reads it, writes the opposite and decides whether to
 * validate. It stores nothing itself.
 */
import {type FieldValues, type Path, type PathValue, type UseFormReturn, useFormState} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {FormCheckbox} from '@/components/form/FormCheckbox';
import {InputTypes} from '@/components/form/InputTypes';
import {t} from '@/i18n';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {TermsLink} from './TermsLink';

/** The required checkbox for the terms and conditions, a field of the given form. */
export function VMTermsCheckbox<Values extends FieldValues>({form}: {form: UseFormReturn<Values>}) {
  const {colors} = useTheme();
  const {isSubmitted} = useFormState({control: form.control});
  // The cast is unchecked: the caller's form must have a boolean field of this name.
  const name = InputTypes.TERMS_AND_CONDITIONS as Path<Values>;

  const toggle = () => {
    // A field without a value yet counts as unticked, so the first press ticks it.
    const isChecked = !form.getValues(name);
    form.setValue(name, isChecked as PathValue<Values, Path<Values>>, {
      // Validating a checked box updates `isValid`, on which the submit button depends.
      shouldValidate: isSubmitted || isChecked,
    });
  };

  // `label` repeats the text as a plain string, since the children mix text with a link and a
  // star.
  return (
    <View style={styles.container}>
      <FormCheckbox
        required
        control={form.control}
        name={name}
        label={`${t('register:termsAgreement')} ${t('register:termsAndConditions')}`}
        testID="acceptTerms"
        onPressLabel={toggle}
      >
        {t('register:termsAgreement')} <TermsLink testID="acceptTermsAndConditions" />{' '}
        {t('register:appUsing')} <Text style={[styles.star, {color: colors.primaryColor}]}>*</Text>
      </FormCheckbox>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {marginBottom: DEFAULT_SIZE},
  star: {fontFamily: fonts.boldFont},
});
