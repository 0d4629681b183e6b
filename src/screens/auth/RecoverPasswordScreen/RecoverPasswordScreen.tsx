import {useRef} from 'react';
import {useWatch} from 'react-hook-form';
import {StyleSheet} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {Screen} from '@/components/Screen/Screen';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {openOverTabs} from '@/features/session/openOverTabs';
import {PasswordComplexity} from '@/features/session/PasswordComplexity/PasswordComplexity';
import {PasswordField} from '@/features/session/PasswordField';
import {SubmitButton} from '@/features/session/SubmitButton';
import {SuccessResetPassword} from '@/features/session/SuccessResetPassword';
import {t} from '@/i18n';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ModalNames, ScreenRoutes} from '@/navigation/routes';
import {EXTRA_LARGE_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import type {TextInput} from '@/theme/TextInput';
import {useTheme} from '@/theme/useTheme';

import {useResetPassword} from './useResetPassword';

/** Where the link of an e-mail leads after a password was forgotten. */
export function RecoverPasswordScreen() {
  const {colors} = useTheme();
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
    <Screen
      onBack={goToTabs}
      headerProps={{showSearchIcon: false, withShadow: false, style: {backgroundColor: colors.bgColor}}}
    >
      <VMKeyboardScrollView
        enableOnAndroid
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Text variant="headline" accessibilityRole="header">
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
      </VMKeyboardScrollView>
      <BottomModal white name={ModalNames.SuccessResetPassword} visible={isDone} onClose={closeSuccess}>
        <SuccessResetPassword
          gotoLogin={() => {
            closeSuccess();
            openOverTabs(ScreenRoutes.Login);
          }}
        />
      </BottomModal>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: EXTRA_LARGE_SIZE},
  info: {marginTop: SMALL_SIZE, marginBottom: MEDIUM_SIZE},
});
