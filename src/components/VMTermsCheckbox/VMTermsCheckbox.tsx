import {
  Controller,
  type FieldValues,
  type Path,
  type PathValue,
  type UseFormReturn,
  useFormState,
} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {useFieldPlace} from '@/components/form/fieldPlaces';
import {InputTypes} from '@/components/form/InputTypes';
import {requiredMessage} from '@/components/form/rules';
import {useFormRules} from '@/components/form/useFormRules';
import {TextLink} from '@/components/TextLink/TextLink';
import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {t} from '@/i18n';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** The required checkbox for the terms and conditions, a field of the given form. */
export function VMTermsCheckbox<Values extends FieldValues>({form}: {form: UseFormReturn<Values>}) {
  const {colors} = useTheme();
  const rules = useFormRules('termsAndConditions');
  const {errors, isSubmitted} = useFormState({control: form.control});
  const name = InputTypes.TERMS_AND_CONDITIONS as Path<Values>;
  const place = useFieldPlace(name);
  const emphasis = [styles.emphasis, {color: colors.primaryColor}];

  return (
    <View style={styles.container}>
      <Controller
        control={form.control}
        name={name}
        defaultValue={false as PathValue<Values, Path<Values>>}
        rules={rules}
        render={({field: {value, onChange}}) => (
          <View style={styles.row}>
            <VMCheckbox
              ref={place}
              checked={!!value}
              color={colors.green}
              testID="acceptTerms"
              accessibilityLabel={`${t('register:termsAgreement')} ${t('register:termsAndConditions')}`}
              checkboxStyle={styles.box}
              onPress={() => onChange(!value)}
            />
            <Text
              variant="body"
              suppressHighlighting
              onPress={() =>
                form.setValue(name, !value as PathValue<Values, Path<Values>>, {
                  // Validating a checked box updates `isValid`, on which the submit button depends.
                  shouldValidate: isSubmitted || !value,
                })
              }
              style={styles.label}
            >
              {t('register:termsAgreement')}{' '}
              <TextLink
                testID="acceptTermsAndConditions"
                onPress={() => navigateTo(ScreenRoutes.TermsAndConditions)}
                style={emphasis}
              >
                {t('register:termsAndConditions')}
              </TextLink>{' '}
              {t('register:appUsing')} <Text style={emphasis}>*</Text>
            </Text>
          </View>
        )}
      />
      {!!errors[name] && (
        <Text variant="caption" tone="error" accessibilityLiveRegion="polite" style={styles.error}>
          {requiredMessage}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {marginBottom: DEFAULT_SIZE},
  row: {flexDirection: 'row', alignItems: 'flex-start'},
  // Aligned with the first line of the text.
  box: {marginTop: -2},
  label: {flex: 1, marginLeft: SMALL_SIZE},
  emphasis: {fontFamily: fonts.boldFont},
  error: {marginTop: 4},
});
