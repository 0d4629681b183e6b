import {type ImageSourcePropType, StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {themeStyles} from '@/theme/palettes';
import {sharedStyles} from '@/theme/sharedStyles';
import {getTestIdAccessibilityLabel} from '@/utils/testIds';

interface VMRoundButtonProps {
  /** An image asset of the app, usually an entry of `iconsNames`. */
  name: ImageSourcePropType;
  testID: string;
  onPress?: () => void;
}

export function VMRoundButton({name, testID, onPress}: VMRoundButtonProps) {
  return (
    <Touchable
      label={getTestIdAccessibilityLabel(testID)}
      testID={testID}
      style={[styles.button, sharedStyles.shadowContainer]}
      onPress={() => onPress?.()}
    >
      <VMIcon name={name} resizeMode="contain" customStyles={styles.icon} />
    </Touchable>
  );
}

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
