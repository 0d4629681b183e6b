import {useRef} from 'react';
import {useWatch} from 'react-hook-form';
import {StyleSheet} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {FormScreen} from '@/features/session/form/FormScreen';
import {PasswordField} from '@/features/session/form/PasswordField';
import {SubmitButton} from '@/features/session/form/SubmitButton';
import {openOverTabs} from '@/features/session/openOverTabs';
import {PasswordComplexity} from '@/features/session/PasswordComplexity/PasswordComplexity';
import {SuccessResetPassword} from '@/features/session/SuccessResetPassword';
import {t} from '@/i18n';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {ModalNames} from '@/navigation/sheetNames';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import type {TextInput} from '@/theme/TextInput';

import {useResetPassword} from './useResetPassword';

/** Sets a new password. Opened by the link in the e-mail. */
export function RecoverPasswordScreen() {
  const navigation = useAppNavigation();
  const {received_token = ''} = useRouteParams<'RecoverPasswordScreen'>() ?? {};
  const {control, rules, canSend, submit, isDone, closeSuccess} = useResetPassword(received_token);
  const password = useWatch({control, name: 'password'});
  const confirmation = useRef<TextInput>(null);

  const goToTabs = () => {
    navigation.popTo(ScreenRoutes.Tab, undefined);
    return true;
  };

  return (
    <FormScreen onBack={goToTabs}>
      <Text variant="headline" accessibilityRole="header" aria-level={1}>
        {t('myAccount:resetPassword:title')}
      </Text>
      <Text variant="body" style={styles.info}>
        {t('myAccount:resetPassword:screenSubtitle')}
      </Text>
      <PasswordField
        control={control}
        name="password"
        rules={rules.password}
        labelText={t('myAccount:information:changePassword:newPassword:label')}
        placeholderText={t('myAccount:information:changePassword:newPassword:placeholder')}
        textContentType="newPassword"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmation.current?.focus()}
      />
      <PasswordComplexity password={password} />
      <PasswordField
        control={control}
        name="confirmation"
        rules={rules.confirmation}
        inputRef={confirmation}
        labelText={t('myAccount:information:changePassword:newPassword_confirm:label')}
        placeholderText={t('myAccount:information:changePassword:newPassword_confirm:placeholder')}
        textContentType="newPassword"
        testID="passwordConfirmField"
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <SubmitButton accessabilityLabel="ResetPassword/Send" disabled={!canSend} onPress={submit}>
        {t('myAccount:resetPassword:title')}
      </SubmitButton>
      <BottomModal white name={ModalNames.SuccessResetPassword} visible={isDone} onClose={closeSuccess}>
        <SuccessResetPassword
          gotoLogin={() => {
            closeSuccess();
            openOverTabs(ScreenRoutes.Login);
          }}
        />
      </BottomModal>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  info: {marginTop: SMALL_SIZE, marginBottom: MEDIUM_SIZE},
});
