import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface VoucherControllerProps {
  label: string;
  description?: string;
  testID?: string;
  /** Without it the card is read-only. */
  openVoucherSheet?: () => void;
  highlighted?: boolean;
  children?: ReactNode;
}

/** A card below the cart that opens a list of vouchers. */
export function VoucherController({
  label,
  description,
  testID,
  openVoucherSheet,
  highlighted = false,
  children,
}: VoucherControllerProps) {
  const {colors} = useTheme();
  const heading = (
    <>
      <VMIconFont name="voucher" size={25} color={colors.primaryColor} />
      <View style={styles.texts}>
        <Text variant="label">{label}</Text>
        {!!description && <Text variant="caption">({description})</Text>}
      </View>
      {openVoucherSheet && <VMIconFont name="arrow-down" size={20} color={colors.primaryColor} />}
    </>
  );
  return (
    <CardFrame style={[styles.card, highlighted && {borderWidth: 2, borderColor: colors.secondaryColor}]}>
      {openVoucherSheet ? (
        <Touchable testID={testID} style={styles.heading} onPress={openVoucherSheet}>
          {heading}
        </Touchable>
      ) : (
        <View style={styles.heading}>{heading}</View>
      )}
      {children}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: DEFAULT_SIZE},
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    paddingVertical: MEDIUM_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
  },
  texts: {flex: 1},
});
