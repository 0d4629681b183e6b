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

/** One of the equally wide links below a line. */
export function LineAction({icon: Icon, children, testID, onPress}: LineActionProps) {
  const {colors} = useTheme();
  return (
    <Touchable hasInnerFocusRing label={children} testID={testID} style={styles.action} onPress={onPress}>
      <Icon width={18} height={18} fill={colors.primaryColor} />
      <Text variant="caption" style={styles.text}>
        {children}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  action: {flex: 1, alignItems: 'center', gap: 4, paddingVertical: 10},
  text: {textAlign: 'center'},
});
