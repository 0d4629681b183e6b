import {StyleSheet, View} from 'react-native';

import {useFeatureFlag} from '@/config/featureFlags';
import {t} from '@/i18n';
import type {CartVoucher} from '@/models/cart';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatWrittenDay} from '@/utils/formatDate';

import {ApplyVoucherButton} from './ApplyVoucherButton';

const GIFT_CARD_BALANCE = 7; // in `discount_type`

interface VoucherProps {
  voucher: CartVoucher;
  disabled: boolean;
  onAddVoucher: (code: string) => void;
}

/** A voucher that is offered to the customer. Some can only be used on the website. */
export function Voucher({voucher, disabled, onAddVoucher}: VoucherProps) {
  const {roles} = useTheme();
  const {getFeatureFlagValue} = useFeatureFlag();
  const {code, title, description, expiration_date, discount_type, discount_value, platform} = voucher;
  const isForWebsite = platform === 'web';

  return (
    <View style={[styles.row, {borderTopColor: roles.divider}]}>
      <View style={styles.texts}>
        <Text variant="label">{title}</Text>
        {getFeatureFlagValue('showVouchersDescription') && !!description && (
          <Text variant="caption" style={styles.note}>
            {description}
          </Text>
        )}
        {expiration_date !== '' && (
          <Text variant="caption">
            {t('basket:vouchers:expireAt')}
            {formatWrittenDay(expiration_date)}
          </Text>
        )}
        {discount_type === GIFT_CARD_BALANCE && (
          <Text variant="caption">
            {t('myAccount:vouchers:amountAvailable')}: {discount_value}
          </Text>
        )}
        {isForWebsite && (
          <Text variant="caption" tone="primary" style={styles.note}>
            {t('basket:vouchers:onlyWebAvailable')}
          </Text>
        )}
      </View>
      {!isForWebsite && (
        <ApplyVoucherButton
          label={`Aplica ${title}`}
          testID="Voucher/Add"
          disabled={disabled}
          onPress={() => onAddVoucher(code)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DEFAULT_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    paddingVertical: DEFAULT_SIZE,
    borderTopWidth: 1,
  },
  texts: {flex: 1, gap: 2},
  note: {fontStyle: 'italic'},
});
