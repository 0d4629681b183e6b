import {StyleSheet, View} from 'react-native';

import {QrCode} from '@/components/QrCode/QrCode';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import type {Customer} from '@/models/customer';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** The code by which the stores' tills know a customer. */
export const clientCodeOf = ({guids, telephone}: Pick<Customer, 'guids' | 'telephone'>): string =>
  guids?.find(({is_main}) => is_main)?.guid || telephone || 'No phone number';

interface QRCodeAccountPopupProps {
  customer: Customer;
  onClose: () => void;
}

export function QRCodeAccountPopup({customer, onClose}: QRCodeAccountPopupProps) {
  const {colors} = useTheme();
  return (
    <View style={styles.content}>
      <Text variant="title" accessibilityRole="header">
        Cod client
      </Text>
      <View style={[styles.code, {backgroundColor: colors.oneyBgGray}]}>
        <QrCode testID="Account/QrCode">{clientCodeOf(customer)}</QrCode>
      </View>
      <VMButton look="filled" size="medium" accessabilityLabel="Account/CloseCode" onPress={onClose}>
        {t('misc:close')}
      </VMButton>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: MEDIUM_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
    paddingBottom: MEDIUM_SIZE,
  },
  code: {padding: MEDIUM_SIZE, borderRadius: 10},
});
