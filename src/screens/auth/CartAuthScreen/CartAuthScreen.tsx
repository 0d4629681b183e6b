import {useState} from 'react';
import {useWatch} from 'react-hook-form';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {atLeast, type FormRuleSet, required} from '@/components/form/rules';
import {useFormRules} from '@/components/form/useFormRules';
import {Screen} from '@/components/Screen/Screen';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {EmailField} from '@/features/session/form/EmailField';
import {PasswordField} from '@/features/session/form/PasswordField';
import {PhoneField} from '@/features/session/form/PhoneField';
import {ForgottenPasswordLink} from '@/features/session/RecoverPassword/ForgottenPasswordLink';
import {RecoverPasswordSheet} from '@/features/session/RecoverPassword/RecoverPasswordSheet';
import {CodeStageFields} from '@/features/session/smsCode/CodeStageFields';
import {SignInButton} from '@/features/session/smsCode/SignInButton';
import {LoginScreenIds} from '@/features/session/testIds';
import {ValidatePhoneNumberModal} from '@/features/session/ValidatePhoneNumberModal/ValidatePhoneNumberModal';
import {t} from '@/i18n';
import {useRouteParams} from '@/navigation/routeParams';
import {getAuthInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {internationalNumber} from '@/utils/internationalNumber';
import {validateInternationalPhoneNumber} from '@/utils/validators';

import {useCartAuth} from './useCartAuth';

const TITLES = {
  email: 'basket:authState:emailStep',
  phone: 'basket:authState:phoneStep',
  password: 'basket:authState:passwordStep',
} as const;

/** The checkout's first step, for guests and for customers without a phone number. */
export function CartAuthScreen() {
  const {roles} = useTheme();
  const insets = useSafeAreaInsets();
  const {justWithPhoneValidation = false} = useRouteParams<'CartAuthScreen'>() ?? {};
  const customer = useSelector(getAuthInfoState)?.customer;
  const auth = useCartAuth(justWithPhoneValidation);
  const {form, step, country, codeStage} = auth;
  const {control} = form;
  const email = useWatch({control, name: 'email'});
  const {email: emailRules, password: passwordRules} = useFormRules();
  const [isRecoveryOpen, setIsRecoveryOpen] = useState(false);

  const phoneRules: FormRuleSet = {
    required,
    validate: value =>
      validateInternationalPhoneNumber(
        internationalNumber(String(value), country.code) ?? '',
        country.code,
        'Numarul de telefon este invalid.',
      ),
  };
  const isAskingForCode = codeStage.pending !== undefined;
  const greyText = {color: roles.faintText};

  return (
    <Screen title={t(TITLES[justWithPhoneValidation ? 'phone' : step])} headerProps={{showSearchIcon: false}}>
      <VMKeyboardScrollView
        enableOnAndroid
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, {paddingBottom: insets.bottom + ROOM_FOR_BUTTON}]}
      >
        {justWithPhoneValidation && customer?.email ? (
          <VMTextInput
            disabled
            labelText={t('register:formStrings:email:label')}
            value={customer.email}
            inputStyle={greyText}
            testID="emailField"
          />
        ) : (
          <EmailField
            control={control}
            name="email"
            rules={{...emailRules, minLength: atLeast(5)}}
            disabled={step !== 'email'}
            inputStyle={step !== 'email' && greyText}
            returnKeyType="next"
            onSubmitEditing={auth.press}
          />
        )}
        {step === 'email' && !customer && <Text variant="body">{t('basket:authState:noAccountInfo')}</Text>}
        {step === 'phone' && (
          <PhoneField
            autoFocus
            control={control}
            name="telephone"
            rules={phoneRules}
            country={country}
            onSelectCountry={auth.chooseCountry}
            returnKeyType="next"
            onSubmitEditing={auth.press}
          />
        )}
        {step === 'password' && (
          <PasswordField
            autoFocus
            control={control}
            name="password"
            rules={passwordRules}
            marksMissing
            errorTestId={LoginScreenIds.PasswordValidationError}
            disabled={isAskingForCode}
            inputStyle={isAskingForCode && greyText}
            returnKeyType="go"
            onSubmitEditing={auth.press}
          />
        )}
        {isAskingForCode && (
          <>
            <Text variant="body" style={styles.codeInfo}>
              {t('login:smsDescription')}
            </Text>
            <CodeStageFields stage={codeStage} onSubmit={auth.press} />
          </>
        )}
        {step === 'password' && !isAskingForCode && !customer && (
          <ForgottenPasswordLink onOpen={() => setIsRecoveryOpen(true)} />
        )}
      </VMKeyboardScrollView>
      <SignInButton stage={codeStage} canPress={auth.canPress} onPress={auth.press} />
      {auth.isPhoneSheetOpen && (
        <ValidatePhoneNumberModal
          visible
          onClose={auth.closePhoneSheet}
          telephone=""
          disabledPhoneInput={false}
          changeNumber={false}
          from="checkout"
        />
      )}
      <RecoverPasswordSheet
        isOpen={isRecoveryOpen}
        onClose={() => setIsRecoveryOpen(false)}
        defaultEmail={email}
      />
    </Screen>
  );
}

const ROOM_FOR_BUTTON = 100;

const styles = StyleSheet.create({
  content: {padding: MEDIUM_SIZE},
  codeInfo: {marginBottom: DEFAULT_SIZE},
});
