import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface LineLinkProps {
  children: string;
  testID: string;
  onPress: () => void;
}

/** A row of a line that opens a sheet. */
export function LineLink({children, testID, onPress}: LineLinkProps) {
  const {colors, roles} = useTheme();
  return (
    <Touchable
      label={children}
      testID={testID}
      style={[styles.row, {borderTopColor: roles.divider}]}
      onPress={onPress}
    >
      <Text variant="label" style={styles.text}>
        {children}
      </Text>
      <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    paddingVertical: 6,
    borderTopWidth: 1,
  },
  text: {flex: 1},
});
