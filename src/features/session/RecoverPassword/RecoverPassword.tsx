/*
 * Presents the form that asks for a reset link, while `useRecoverPassword` holds the state and
 * makes the request. The button and the keyboard's send key share one `send`. Its outcome opens a
 * popup with a message, and closing that popup runs `close`, which finally calls the caller's
 * `onClose`.
 */
import type {RefObject} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import type {SheetHandle} from '@/components/sheet/Sheet';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {EmailField} from '../form/EmailField';
import {SubmitButton} from '../form/SubmitButton';
import {RecoverPasswordIds} from '../testIds';
import {RecoverPasswordResponsePopup} from './RecoverPasswordResponsePopup';
import {useRecoverPassword} from './useRecoverPassword';

export interface RecoverPasswordProps {
  /**
   * Fills the field and is validated at once, so a valid address enables the button without any
   * typing.
   */
  defaultEmail?: string;
  /** Return to the store reservation afterwards. */
  fromReservation?: boolean;
  /** Called when the backend's message has been closed. */
  onClose?: () => void;
  /** Ref of the surrounding sheet, for closing it. */
  recoverPasswordRef?: RefObject<SheetHandle | null>;
}

/** The content of the sheet for a forgotten password. The backend sends a link by e-mail. */
export function RecoverPassword(props: RecoverPasswordProps) {
  // `send` validates the form first. The keyboard's key doesn't look at `canSend`, but an invalid
  // address still causes no request.
  const {control, rules, canSend, send, answer, isAnswerOpen, close} = useRecoverPassword(props);
  // With `handled`, a tap on the button works while the keyboard is open; otherwise the first tap
  // would only close the keyboard. The popup stays mounted and is switched by `isAnswerOpen`.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" bounces={false} contentContainerStyle={styles.content}>
      <Text variant="title" accessibilityRole="header">
        {t('recoverPassword:title')}
      </Text>
      <Text variant="body" style={styles.info}>
        {t('recoverPassword:info')}
      </Text>
      <EmailField
        control={control}
        name="email"
        rules={rules}
        bottomSheetContainer
        labelText={t('recoverPassword:emailAddress')}
        placeholderText={t('recoverPassword:insertEmailAddress')}
        testID={RecoverPasswordIds.EmailInput}
        errorTestId={RecoverPasswordIds.EmailValidationError}
        displayErrorAlways
        inputStyle={styles.input}
        returnKeyType="send"
        onSubmitEditing={send}
      />
      <SubmitButton
        accessabilityLabel={RecoverPasswordIds.RecoverPassButton}
        disabled={!canSend}
        onPress={send}
      >
        {t('recoverPassword:title')}
      </SubmitButton>
      <RecoverPasswordResponsePopup isOpen={isAnswerOpen} message={answer} onCancel={close} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: MEDIUM_SIZE},
  info: {marginTop: 5, marginBottom: DEFAULT_SIZE},
  input: {fontSize: 13},
});
