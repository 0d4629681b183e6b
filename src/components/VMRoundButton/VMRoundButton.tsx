/*
 * Draws a round, white, shadowed button with an image in its centre, for use where an icon alone
 * stands for the action.
 */
import {type ImageSourcePropType, StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {themeStyles} from '@/theme/palettes';
import {sharedStyles} from '@/theme/sharedStyles';

interface VMRoundButtonProps {
  /** An image asset, usually one of `iconsNames`. */
  name: ImageSourcePropType;
  /** For screen readers: the action, in Romanian. */
  label: string;
  testID: string;
  onPress?: () => void;
}

/**
 * The image has no text, so `label` is what names the button. The press handler is called without
 * the touch event, and a press without a handler does nothing.
 */
export function VMRoundButton({name, label, testID, onPress}: VMRoundButtonProps) {
  return (
    <Touchable
      label={label}
      testID={testID}
      style={[styles.button, sharedStyles.shadowContainer]}
      onPress={() => onPress?.()}
    >
      <VMIcon name={name} resizeMode="contain" customStyles={styles.icon} />
    </Touchable>
  );
}

/**
 * The radius is half of 48, which makes a circle; the icon keeps 12 free on each side.
 */
const styles = StyleSheet.create({
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: themeStyles.white,
  },
  icon: {width: 24, height: 24},
});
