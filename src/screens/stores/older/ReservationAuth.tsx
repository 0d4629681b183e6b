/*
 * Draws the sign-in as stages that useReservationAuth drives: the e-mail, then the password, then
 * a code if one is asked for. Each stage adds its fields below the earlier ones and locks those.
 * One press handler serves the keyboard and the button, and the hook decides what it does at each
 * stage. The sheet for a forgotten password sits beside the form and starts from the e-mail typed
 * there.
 */
import {useState} from 'react';
import {useWatch} from 'react-hook-form';
import {StyleSheet} from 'react-native';

import {useFormRules} from '@/components/form/useFormRules';
import {Screen} from '@/components/Screen/Screen';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {EmailField} from '@/features/session/form/EmailField';
import {PasswordField} from '@/features/session/form/PasswordField';
import {ForgottenPasswordLink} from '@/features/session/RecoverPassword/ForgottenPasswordLink';
import {RecoverPasswordSheet} from '@/features/session/RecoverPassword/RecoverPasswordSheet';
import {CodeStageFields} from '@/features/session/smsCode/CodeStageFields';
import {SignInButton} from '@/features/session/smsCode/SignInButton';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {useReservationAuth} from './useReservationAuth';

/** The sign-in before a reservation. Whoever has no account goes on as a guest. */
export function ReservationAuth() {
  const {roles} = useTheme();
  const {form, isEmailAccepted, codeStage, canPress, press, keepDraft} = useReservationAuth();
  const {control} = form;
  // Subscribes to the field, so that the recovery sheet gets the e-mail as it is now and not as it
  // was when the screen opened.
  const email = useWatch({control, name: 'email'});
  const rules = useFormRules();
  const [isRecoveryOpen, setIsRecoveryOpen] = useState(false);
  // A pending code step locks the password and puts the code fields where the link to the password
  // recovery was.
  const isAskingForCode = codeStage.pending !== undefined;
  const greyText = {color: roles.faintText};

  return (
    <Screen
      title={t(isEmailAccepted ? 'reserveToStore:auth:enterPassword' : 'reserveToStore:auth:enterEmail')}
      headerProps={{showSearchIcon: false}}
    >
      <VMKeyboardScrollView
        enableOnAndroid
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <EmailField
          control={control}
          name="email"
          rules={rules.email}
          disabled={isEmailAccepted}
          inputStyle={isEmailAccepted && greyText}
          returnKeyType="next"
          onSubmitEditing={press}
        />
        {isEmailAccepted && (
          <PasswordField
            autoFocus
            marksMissing
            control={control}
            name="password"
            rules={rules.password}
            disabled={isAskingForCode}
            inputStyle={isAskingForCode && greyText}
            returnKeyType="go"
            onSubmitEditing={press}
          />
        )}
        {isAskingForCode ? (
          <>
            <Text variant="body" style={styles.codeInfo}>
              {t('login:smsDescription')}
            </Text>
            <CodeStageFields stage={codeStage} onSubmit={press} />
          </>
        ) : (
          isEmailAccepted && (
            <ForgottenPasswordLink
              onOpen={() => {
                // The draft must be in the state before the reset leads away from here, because
                // the route params are lost with this screen. useReservationDraft falls back to
                // the kept values when its route brings no product_sku.
                keepDraft();
                setIsRecoveryOpen(true);
              }}
            />
          )
        )}
      </VMKeyboardScrollView>
      <SignInButton stage={codeStage} canPress={canPress} onPress={press} />
      <RecoverPasswordSheet
        fromReservation
        isOpen={isRecoveryOpen}
        onClose={() => setIsRecoveryOpen(false)}
        defaultEmail={email}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {padding: MEDIUM_SIZE},
  codeInfo: {marginBottom: DEFAULT_SIZE},
});
