import {useState} from 'react';
import {Animated, Modal, StyleSheet} from 'react-native';

import type {UseAppearanceFade} from './types';

/** The part of the time in which the old look disappears. */
const COVERING = 1 / 3;

/** The old look fades into its background colour, from which the new one appears: no phone keeps a picture of it. */
export const useAppearanceFade: UseAppearanceFade = ({duration, background}) => {
  const [opacity] = useState(() => new Animated.Value(0));
  const [cover, setCover] = useState<string>();

  const fadeTo = (toValue: number, share: number, onEnd: () => void) =>
    Animated.timing(opacity, {toValue, duration: duration * share, useNativeDriver: true}).start(onEnd);

  return {
    fade: change => {
      setCover(background);
      fadeTo(1, COVERING, () => {
        change();
        fadeTo(0, 1 - COVERING, () => setCover(undefined));
      });
    },
    layer: (
      <Modal visible={cover !== undefined} transparent statusBarTranslucent animationType="none">
        <Animated.View style={[styles.cover, {backgroundColor: cover, opacity}]} />
      </Modal>
    ),
  };
};

const styles = StyleSheet.create({cover: {flex: 1}});
