import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface AddVoucherPopupProps {
  title: string;
  height: number;
  onCancel: () => void;
  /** Stands above the list. */
  field?: ReactNode;
  /** The rows of the list. */
  children: ReactNode[];
}

/** The content of the sheets with vouchers. */
export function AddVoucherPopup({title, height, onCancel, field, children: rows}: AddVoucherPopupProps) {
  const {colors, roles} = useTheme();
  return (
    <View style={{height}}>
      <View style={styles.heading}>
        <VMIconFont name="voucher" size={25} color={colors.primaryColor} />
        <Text variant="heading" accessibilityRole="header" style={styles.title}>
          {title} ({rows.length})
        </Text>
      </View>
      {field}
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
        {rows.length > 0 ? (
          rows
        ) : (
          <Text variant="body" tone="muted" style={styles.empty}>
            {t('myAccount:vouchers:emptyVoucherList')}
          </Text>
        )}
      </ScrollView>
      <View style={[styles.bar, {borderTopColor: roles.divider}]}>
        <VMButton look="outlined" size="medium" accessabilityLabel="Vouchers/Cancel" onPress={onCancel}>
          {t('misc:cancel')}
        </VMButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  title: {flex: 1},
  list: {flex: 1},
  empty: {padding: MEDIUM_SIZE, textAlign: 'center'},
  bar: {padding: DEFAULT_SIZE, borderTopWidth: 1},
});
