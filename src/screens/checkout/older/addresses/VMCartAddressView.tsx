import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {ExtraTaxesForDelivery} from '@/features/addresses/ExtraTaxesForDelivery';
import {useShippingTax} from '@/features/addresses/useShippingTax';
import type {CustomerAddress} from '@/models/customer';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

interface VMCartAddressViewProps {
  /** The selected address or store. */
  children: ReactNode;
  /** Shows a pencil. */
  onEditPress?: () => void;
  /** Shows the extra transport charge for this address. */
  deliveryAddress?: CustomerAddress;
  /** Buttons to change the selection. */
  buttons?: ReactNode;
}

/** The frame of a chosen address or store. */
export function VMCartAddressView({children, onEditPress, deliveryAddress, buttons}: VMCartAddressViewProps) {
  const {colors, roles} = useTheme();
  const tax = useShippingTax(deliveryAddress);
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.choice}>{children}</View>
        {onEditPress && (
          <VMIconFont
            name="edit"
            size={25}
            color={colors.primaryColor}
            label="Modifica adresa"
            onPress={onEditPress}
          />
        )}
      </View>
      {tax !== undefined && (
        <View style={styles.tax}>
          <ExtraTaxesForDelivery taxes={tax} />
        </View>
      )}
      {buttons && <View style={[styles.buttons, {borderTopColor: roles.divider}]}>{buttons}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  choice: {flex: 1, gap: 4},
  tax: {padding: SMALL_SIZE, paddingTop: 0},
  buttons: {borderTopWidth: 1},
});
