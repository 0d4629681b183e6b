/*
 * Lays out the phone field and the two buttons of the sheet. The number belongs to the parent,
 * which receives each edit through onChange and hands the new value back. The error is derived
 * from that value on each render, and it decides whether the primary button submits or only marks
 * the field as checked.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {phoneError} from '@/components/form/phoneError';
import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {CheckedTextInput} from '@/components/VMTextInput/CheckedTextInput';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface TopUpPhoneSheetProps {
  phone: string;
  /** A request is pending. */
  isSending: boolean;
  onChange: (phone: string) => void;
  /** Called with a valid number only. */
  onSend: () => void;
  onClose: () => void;
}

/** The content of the sheet in which the number of a top-up is changed. */
export function TopUpPhoneSheet({phone, isSending, onChange, onSend, onClose}: TopUpPhoneSheetProps) {
  // Turns true at the first press of the primary button with an invalid number, and stays so while
  // the component is mounted.
  const [isChecked, setIsChecked] = useState(false);
  // As this follows the current number, a correction makes the next press submit without any
  // reset.
  const error = phoneError(phone);
  // An invalid number must not disable the primary button, because pressing it is what sets
  // isChecked. Only a pending request disables it.
  return (
    <>
      <View style={styles.form}>
        <Text variant="title" accessibilityRole="header">
          {t('basket:changePhoneNumber')}
        </Text>
        <CheckedTextInput
          value={phone}
          error={error}
          isChecked={isChecked}
          labelText={t('basket:phoneNumber')}
          placeholderText={t('basket:checkout:formStrings:mobile:placeholder')}
          keyboardType="phone-pad"
          testID="Cart/TopUpPhone"
          onChange={onChange}
        />
      </View>
      <VMBottomActionAreaWithLoader
        isFlat
        secondaryButton={t('misc:cancel')}
        onPressSecondaryButton={onClose}
        primaryButton={t('misc:modify')}
        primaryButtonAccessibilityLabel="Cart/SendTopUpPhone"
        isPrimaryButtonDisabled={isSending}
        onPressPrimaryButton={error ? () => setIsChecked(true) : onSend}
      />
    </>
  );
}

const styles = StyleSheet.create({form: {gap: DEFAULT_SIZE, padding: DEFAULT_SIZE}});
