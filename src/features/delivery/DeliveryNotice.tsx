import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {FadeInDown} from 'react-native-reanimated';

import {Icons} from '@/brands/Icons';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

const entrance = FadeInDown.duration(600).springify().damping(15);

/** The card of the notices about free transport. */
export function DeliveryNotice({children}: {children: ReactNode}) {
  const {roles} = useTheme();
  return (
    <Animated.View entering={entrance} style={[styles.card, {backgroundColor: roles.surface}]}>
      <View style={[styles.badge, {backgroundColor: roles.pressed}]}>
        <Icons.FreeDelivery width={20} height={20} fill={roles.success} />
      </View>
      <View style={styles.content}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    padding: SMALL_SIZE,
    ...leafCorners,
  },
  badge: {width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20},
  content: {flex: 1},
});
