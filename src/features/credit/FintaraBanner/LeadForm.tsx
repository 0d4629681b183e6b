/*
 * Renders the fields of the credit request on top of a form object created by useLeadForm. Each
 * field registers its rules with the form's control, and the combined validity enables the button,
 * which calls the send it was given. RatePreview and Consent attach to the same form, one reading
 * the amount and the other writing the consent.
 */
import {Controller, useFormState, useWatch, type UseFormReturn} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {FormTextField} from '@/components/form/FormTextField';
import {atMost, required} from '@/components/form/rules';
import {useFormRules} from '@/components/form/useFormRules';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {getGlobalConfig} from '@/state/selectors';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {multipleValidation} from '@/utils/validators';

import {monthlyRate} from './bannerTexts';
import type {LeadValues} from './useLeadForm';

/**
 * Used both as the visible text and as the checkbox's accessible label, so that they stay the
 * same.
 */
const CONSENT = 'Sunt de acord cu politica de prelucrare a datelor personale';

interface LeadFormProps {
  form: UseFormReturn<LeadValues>;
  /**
   * If false, the amount field isn't mounted and its required rule isn't registered, so the empty
   * totalProducts doesn't block sending.
   */
  asksForAmount: boolean;
  send: () => void;
}

export function LeadForm({form, asksForAmount, send}: LeadFormProps) {
  const {control} = form;
  // Covers the rules of the mounted fields, the consent included. isSubmitting disables the button
  // during a request, so that a second press can't send the same form again.
  const {isValid, isSubmitting} = useFormState({control});
  const rules = useFormRules();
  // Shared by the last and the first name, which so accept the same input: not empty, at most 60
  // characters, and passing the named check.
  const nameRules = {
    required,
    maxLength: atMost(60),
    validate: (value: unknown) => multipleValidation(value, ['alphaNumericWithDiacritics']),
  };

  // The field for the number of instalments isn't bound to the form. Its fixed 12 matches the 12
  // that toLead sends, so the two have to change together.
  return (
    <View>
      {asksForAmount && (
        <>
          <FormTextField
            required
            control={control}
            name="totalProducts"
            rules={{required}}
            labelText="Valoarea totala a produselor"
            keyboardType="phone-pad"
            testID="Credit/Amount"
          />
          <VMTextInput disabled value="12" labelText="Numar de rate" testID="Credit/Rates" />
          <RatePreview form={form} />
        </>
      )}
      <FormTextField
        required
        control={control}
        name="lastName"
        rules={nameRules}
        labelText="Nume"
        textContentType="familyName"
        testID="Credit/LastName"
      />
      <FormTextField
        required
        control={control}
        name="firstName"
        rules={nameRules}
        labelText="Prenume"
        textContentType="givenName"
        testID="Credit/FirstName"
      />
      <FormTextField
        required
        control={control}
        name="email"
        rules={rules.email}
        labelText="Introdu adresa de email"
        keyboardType="email-address"
        autoCapitalize="none"
        textContentType="emailAddress"
        testID="Credit/Email"
      />
      <FormTextField
        required
        control={control}
        name="phone"
        rules={rules.phoneNumber}
        labelText="Telefon"
        keyboardType="phone-pad"
        textContentType="telephoneNumber"
        testID="Credit/Phone"
      />
      <Consent form={form} />
      <VMButton
        look="filled"
        accessabilityLabel="Credit/Send"
        disabled={!isValid || isSubmitting}
        onPress={send}
      >
        Trimite cererea
      </VMButton>
    </View>
  );
}

/** The monthly instalment, shown once an amount is entered. */
function RatePreview({form}: {form: UseFormReturn<LeadValues>}) {
  const {colors} = useTheme();
  // Watched here and not in LeadForm, so that this subscription rerenders only the preview as the
  // amount is typed.
  const amount = useWatch({control: form.control, name: 'totalProducts'});
  // The amount is the typed text: '1000' with 12 instalments gives 83. An empty text counts as 0
  // and 'abc' as NaN; for both monthlyRate returns undefined and nothing is shown.
  const rate = monthlyRate(amount, useSelector(getGlobalConfig));
  return rate === undefined ? null : (
    <View style={styles.preview}>
      <Text variant="body">
        Rata lunara va fi de:{' '}
        <Text variant="label" style={{color: colors.priceColor}}>
          {rate} lei
        </Text>
      </Text>
      <Text variant="caption" tone="muted">
        Valoarea ratei afisata este orientativa si nu are valoare contractuala.
      </Text>
    </View>
  );
}

/**
 * The rule returns the value itself, so an unticked box fails without a text of its own and keeps
 * the form invalid.
 */
function Consent({form}: {form: UseFormReturn<LeadValues>}) {
  return (
    <Controller
      control={form.control}
      name="terms"
      rules={{validate: isGiven => isGiven}}
      render={({field: {value, onChange}}) => (
        <Touchable
          role="checkbox"
          label={CONSENT}
          aria-checked={value}
          testID="acceptTermsButton"
          style={styles.consent}
          onPress={() => {
            // The new value has to be set before the trigger below, which validates all registered
            // fields and would otherwise judge the old one. The same happens when the box is
            // unticked.
            onChange(!value);
            // Shows the errors of the remaining fields.
            void form.trigger();
          }}
        >
          <VMCheckbox checked={value} />
          <Text variant="body" style={styles.consentText}>
            {CONSENT}
          </Text>
        </Touchable>
      )}
    />
  );
}

/**
 * The minimum height keeps the consent row easy to hit when its text fits on one line.
 */
const styles = StyleSheet.create({
  preview: {gap: 4, marginBottom: SMALL_SIZE},
  consent: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    minHeight: 44,
    marginBottom: SMALL_SIZE,
  },
  consentText: {flex: 1},
});
