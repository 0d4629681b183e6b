/*
 * Draws a centred, pressable row with a text and an arrow, and leaves the action to the caller's
 * onPress.
 */
import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface SectionLinkProps {
  children: string;
  testID: string;
  onPress: () => void;
}

/** The "show all" link below a section. */
export function SectionLink({children, testID, onPress}: SectionLinkProps) {
  const {colors} = useTheme();
  return (
    <Touchable testID={testID} style={styles.link} onPress={onPress}>
      <Text variant="label">{children}</Text>
      <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
    </Touchable>
  );
}

/**
 * A minimum and not a fixed height, so the row can grow with a larger text while the touch target
 * stays at least 44 high.
 */
const styles = StyleSheet.create({
  link: {minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
});
