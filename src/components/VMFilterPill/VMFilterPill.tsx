/*
 * Shows an applied filter as a small pill that grows in when mounted and shrinks away when
 * pressed. The shared value `scale` drives both animations, and the caller hears of the removal
 * only after the second one. A ref guards the time in between, when the pill is still on screen
 * and can be pressed again.
 */
import {useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {filterText} from '@/utils/filters';

const scaling = {duration: 150};

export interface VMFilterPillProps {
  /** Name of the filter group. */
  category: string;
  text: string;
  /** Removes the filter. Called after the exit animation. */
  onPress: () => void;
}

export function VMFilterPill({category, text, onPress}: VMFilterPillProps) {
  const {colors, roles} = useTheme();
  const name = filterText(category, text);
  // Starts at 0, so the pill is invisible on its first frame; the effect below then takes it to 1
  // in 150 ms.
  const scale = useSharedValue(0);
  // A ref changes immediately and causes no render, so a second press in the same frame already
  // sees it. Nothing sets it back: once pressed, the pill stays shrunk and deaf to presses until
  // its owner unmounts it. A list of pills therefore needs stable keys, or a reused pill would
  // stay hidden.
  const isRemoved = useRef(false);
  const scaleStyle = useAnimatedStyle(() => ({transform: [{scale: scale.get()}]}));

  useEffect(() => {
    scale.set(withTiming(1, scaling));
  }, [scale]);

  const remove = () => {
    if (isRemoved.current) {
      return;
    }
    isRemoved.current = true;
    // The completion callback runs on the UI thread, while `onPress` is ordinary JavaScript;
    // `scheduleOnRN` carries the call over to the React Native thread. Calling it directly from
    // the callback would fail.
    scale.set(withTiming(0, scaling, () => scheduleOnRN(onPress)));
  };

  return (
    <Animated.View style={[styles.box, scaleStyle]}>
      <Touchable
        label={`Sterge filtrul ${name}`}
        {...touchArea({top: 5, bottom: 5, right: 5})}
        style={[styles.pill, {backgroundColor: colors.secondaryColor}]}
        onPress={remove}
      >
        <View style={styles.row}>
          <Text style={[styles.label, {color: roles.textOnButton}]}>{name}</Text>
          <VMIconFont name="close" size={12} color={roles.textOnButton} style={styles.close} />
        </View>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {zIndex: 50},
  pill: {
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    marginTop: 5,
    marginRight: 5,
    paddingLeft: 10,
    paddingRight: 3,
    borderRadius: 10,
  },
  row: {flexDirection: 'row', alignItems: 'center'},
  label: {paddingRight: 10, fontFamily: fonts.regularFont, fontSize: 12},
  close: {top: 1, marginRight: 3},
});
