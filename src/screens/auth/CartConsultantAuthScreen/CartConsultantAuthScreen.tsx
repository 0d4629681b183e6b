import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {FormTextField} from '@/components/form/FormTextField';
import {useFormRules} from '@/components/form/useFormRules';
import {Screen} from '@/components/Screen/Screen';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {EmailField} from '@/features/session/form/EmailField';
import {t} from '@/i18n';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {validateEmail} from '@/utils/validators';

import {useClientSearch} from './useClientSearch';

const ROOM_FOR_BUTTON = 100;

/** The first checkout step for store consultants and phone-sales agents, who select their client. */
export function CartConsultantAuthScreen() {
  const insets = useSafeAreaInsets();
  const {control, isAgent, asksForEmail, canPress, press} = useClientSearch();
  const rules = useFormRules();

  return (
    <Screen title="Date client" headerProps={{showSearchIcon: false}}>
      <VMKeyboardScrollView
        enableOnAndroid
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, {paddingBottom: insets.bottom + ROOM_FOR_BUTTON}]}
      >
        <FormTextField
          control={control}
          name="telephone"
          rules={rules.phoneNumber}
          required
          labelText="Introdu numarul de telefon al clientului"
          placeholderText={t('register:formStrings:mobile:placeholder')}
          keyboardType="phone-pad"
          // No autofill: it would suggest the consultant's own number.
          textContentType="none"
          autoComplete="off"
          testID="mobileField"
          onSubmitEditing={press}
        />
        {asksForEmail && (
          <EmailField
            control={control}
            name="email"
            rules={{
              required: isAgent ? rules.email.required : undefined,
              maxLength: rules.email.maxLength,
              validate: value => validateEmail(value, t('register:errors:validEmail'), true),
            }}
            required={isAgent}
            labelText={`Introdu adresa de email a clientului ${isAgent ? '' : '(optional)'}`}
            information={
              isAgent
                ? 'Va fi folosita pentru creare cont si trimitere link de plata.'
                : 'Va fi folosita pentru a trimite clientului codul de cupon (doar daca este cazul).'
            }
            textContentType="none"
            autoComplete="off"
            onSubmitEditing={press}
          />
        )}
      </VMKeyboardScrollView>
      <VMBottomActionArea
        insets={insets}
        primaryButton={t('misc:nextStep')}
        isPrimaryButtonDisabled={!canPress}
        onPressPrimaryButton={press}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({content: {padding: MEDIUM_SIZE}});
