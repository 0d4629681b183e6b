import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Drawing} from '@/brands/drawing';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface DeliveryLineProps {
  icon: Drawing;
  /** Greyed out, because the product can't be delivered at present. */
  disabled?: boolean;
  children: ReactNode;
}

/** A line of text with an icon. */
export function DeliveryLine({icon: Icon, disabled = false, children}: DeliveryLineProps) {
  const {roles} = useTheme();
  return (
    <View style={[styles.line, disabled && styles.faded]}>
      <View style={[styles.badge, {backgroundColor: roles.pressed}]}>
        <Icon width={16} height={16} fill={roles.text} />
      </View>
      <Text variant="body" style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

export const Strong = ({children}: {children: ReactNode}) => <Text variant="label">{children}</Text>;

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  faded: {opacity: 0.5},
  badge: {width: 26, height: 26, alignItems: 'center', justifyContent: 'center', borderRadius: 13},
  text: {flex: 1},
});
