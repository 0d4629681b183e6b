import {useRef, useState} from 'react';
import {useWatch} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {useFormRules} from '@/components/form/useFormRules';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import type {TextInput} from '@/theme/TextInput';

import {useLoginForm} from './useLoginForm';
import {EmailField} from '../form/EmailField';
import {PasswordField} from '../form/PasswordField';
import {SubmitButton} from '../form/SubmitButton';
import {ForgottenPasswordLink} from '../RecoverPassword/ForgottenPasswordLink';
import {RecoverPasswordSheet} from '../RecoverPassword/RecoverPasswordSheet';
import {CodeStageFields} from '../smsCode/CodeStageFields';
import {LoginScreenIds} from '../testIds';

export interface VMLoginFormProps {
  /** For the screen after a registration: the button is at the bottom, and opens the account. */
  fromRegister?: boolean;
  prefilledEmail?: string;
  prefilledPass?: string;
  /** Called when the field for the SMS code appears. */
  onShowSmsInput?: (isShown: boolean) => void;
  /** Starts with the SMS code, because another screen has already sent the credentials. */
  initWithSms?: boolean;
  mfa_phone?: string;
  mfa_requestId?: Id;
}

export function VMLoginForm(props: VMLoginFormProps) {
  const {control, codeStage, canPress, press} = useLoginForm(props);
  const rules = useFormRules();
  const email = useWatch({control, name: 'email'});
  const passwordInput = useRef<TextInput>(null);
  const [isRecoveryOpen, setIsRecoveryOpen] = useState(false);

  const label = !codeStage.pending
    ? 'Login'
    : codeStage.isExpired
      ? t('login:resendCode')
      : t('login:verify');

  return (
    <View style={props.fromRegister && styles.filled}>
      {codeStage.pending ? (
        <CodeStageFields stage={codeStage} onSubmit={press} />
      ) : (
        <>
          <EmailField
            control={control}
            name="email"
            rules={rules.email}
            errorTestId={LoginScreenIds.EmailValidationError}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => passwordInput.current?.focus()}
          />
          <PasswordField
            control={control}
            name="password"
            rules={{required: rules.password.required}}
            inputRef={passwordInput}
            marksMissing
            errorTestId={LoginScreenIds.PasswordValidationError}
            returnKeyType="go"
            onSubmitEditing={press}
          />
          <ForgottenPasswordLink onOpen={() => setIsRecoveryOpen(true)} style={styles.forgotten} />
        </>
      )}
      <View style={props.fromRegister && styles.foot}>
        <SubmitButton accessabilityLabel="loginButton" disabled={!canPress} onPress={press}>
          {label}
        </SubmitButton>
      </View>
      <RecoverPasswordSheet
        isOpen={isRecoveryOpen}
        onClose={() => setIsRecoveryOpen(false)}
        defaultEmail={email}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  filled: {flexGrow: 1},
  foot: {marginTop: 'auto', paddingTop: MEDIUM_SIZE},
  forgotten: {marginBottom: DEFAULT_SIZE},
});
