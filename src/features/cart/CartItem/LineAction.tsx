import {StyleSheet} from 'react-native';

import type {Drawing} from '@/brands/drawing';
import {Touchable} from '@/components/Touchable/Touchable';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface LineActionProps {
  icon: Drawing;
  children: string;
  testID: string;
  onPress: () => void;
}

/** One of the small links below a line. */
export function LineAction({icon: Icon, children, testID, onPress}: LineActionProps) {
  const {colors} = useTheme();
  return (
    <Touchable ignoresDoubleTap testID={testID} style={styles.action} onPress={onPress}>
      <Icon width={16} height={16} fill={colors.primaryColor} />
      <Text variant="captionLabel">{children}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  action: {minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 5},
});
