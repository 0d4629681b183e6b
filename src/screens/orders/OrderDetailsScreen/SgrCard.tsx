/*
 * Shows one packaging tax as a card that starts folded, with an icon, the name and an expand
 * button. Pressing the button flips local state, which adds or removes a row with the formatted
 * amount. The card neither loads nor stores anything else.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {CardFrame} from '@/components/Card/CardFrame';
import {CardRows} from '@/components/CardInfo/CardRows';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {ExpandButton} from '@/features/orders/ExpandButton';
import {t} from '@/i18n';
import type {OrderItem} from '@/models/orders';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatPriceText} from '@/utils/prices';

/**
 * The list of taxes may be absent, so null and undefined are stripped before the type of its
 * elements is taken.
 */
type Tax = NonNullable<OrderItem['additional_data']['taxes']>[number];

/** The deposit for a product's packaging. */
export function SgrCard({sgrTax}: {sgrTax: Tax}) {
  // An empty name is replaced too, not just a missing one. The result serves both the visible
  // label and the expand button.
  const name = sgrTax.name || 'Taxa SGR';
  const {roles} = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <CardFrame>
      <View style={styles.row}>
        <VMIcon name={iconsNames.sgrIcon} resizeMode="contain" customStyles={styles.icon} />
        <Text variant="label" numberOfLines={3} style={styles.name}>
          {name}
        </Text>
        <ExpandButton isOpen={isOpen} name={name} onPress={() => setIsOpen(!isOpen)} />
      </View>
      {isOpen && (
        <CardRows
          details={[{label: t('myAccount:twoXDifference:subTotal'), info: formatPriceText(sgrTax.amount)}]}
          style={[styles.details, {borderTopColor: roles.divider}]}
        />
      )}
    </CardFrame>
  );
}

/**
 * The name takes the width left between icon and button, so a long one wraps, up to three lines,
 * instead of pushing the button out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DEFAULT_SIZE,
    paddingVertical: DEFAULT_SIZE,
    paddingHorizontal: SMALL_SIZE,
  },
  icon: {width: 40, height: 40},
  name: {flex: 1},
  details: {paddingVertical: DEFAULT_SIZE, paddingHorizontal: SMALL_SIZE, borderTopWidth: 1},
});
