import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {t} from '@/i18n';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface AFMVoucherProps {
  checked: boolean;
  onToggle: (checked: boolean) => void;
  /** The voucher's form, shown while the option is selected. */
  children?: ReactNode;
}

/** The option to use an environment fund voucher, which requires handing over an old appliance. */
export function AFMVoucher({checked, onToggle, children}: AFMVoucherProps) {
  const {roles} = useTheme();
  return (
    <View style={[styles.card, sharedStyles.shadowContainer, {backgroundColor: roles.surface}]}>
      <Text variant="heading" accessibilityRole="header">
        {t('product:afm:title')}
      </Text>
      <Touchable
        role="checkbox"
        aria-checked={checked}
        testID="Product/Voucher"
        style={styles.choice}
        onPress={() => onToggle(!checked)}
      >
        <VMCheckbox isRound size={21} checked={checked} />
        <Text variant="body">{t('product:afm:addVoucher')}</Text>
      </Touchable>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE, ...leafCorners},
  choice: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
});
