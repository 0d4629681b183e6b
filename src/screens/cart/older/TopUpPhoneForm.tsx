import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {phoneError} from '@/components/form/phoneError';
import {VMButton} from '@/components/VMButton/VMButton';
import {CheckedTextInput} from '@/components/VMTextInput/CheckedTextInput';
import {changeTopUpPhone} from '@/features/cart/changes/topUpPhone';
import {useLock} from '@/features/requests/useLock';
import {t} from '@/i18n';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface TopUpPhoneFormProps {
  itemId: number;
  /** The present number. */
  phoneNumber?: string;
}

/** Sends a top-up to another phone number. */
export function TopUpPhoneForm({itemId, phoneNumber = ''}: TopUpPhoneFormProps) {
  const runAlone = useLock();
  const [phone, setPhone] = useState(phoneNumber);
  const [isChecked, setIsChecked] = useState(false);
  const error = phoneError(phone);

  const send = () => {
    setIsChecked(true);
    if (!error) {
      void runAlone(async () => void (await changeTopUpPhone(itemId, phone)));
    }
  };

  return (
    <View style={styles.form}>
      <CheckedTextInput
        value={phone}
        error={error}
        isChecked={isChecked}
        labelText={t('basket:changePhoneNumber')}
        placeholderText={t('basket:checkout:formStrings:mobile:placeholder')}
        keyboardType="phone-pad"
        testID="Cart/TopUpPhone"
        containerStyle={styles.field}
        onChange={setPhone}
      />
      <VMButton look="outlined" size="medium" accessabilityLabel="Cart/SendTopUpPhone" onPress={send}>
        {t('basket:changePhoneNumber')}
      </VMButton>
      <Text variant="caption" tone="muted">
        {t('basket:changePhoneNumberInfo')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({form: {gap: SMALL_SIZE}, field: {marginBottom: 0}});
