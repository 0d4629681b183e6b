import {StyleSheet, View} from 'react-native';

import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface LabelledCheckboxProps {
  label: string;
  checked: boolean;
  onPress: () => void;
  /** Renders a radio button. */
  isRound?: boolean;
  testID: string;
}

/** A checkbox whose text can be pressed as well. */
export function LabelledCheckbox({label, checked, onPress, isRound = false, testID}: LabelledCheckboxProps) {
  const {colors} = useTheme();
  return (
    <View style={styles.row}>
      <VMCheckbox
        isRound={isRound}
        checked={checked}
        color={isRound ? colors.primaryColor : colors.green}
        checkedIcon={
          isRound ? <VMIconFont name="radiobutton-active" size={20} color={colors.primaryColor} /> : undefined
        }
        testID={testID}
        accessibilityLabel={label}
        onPress={onPress}
      />
      <Text variant="body" suppressHighlighting onPress={onPress} style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  label: {flexShrink: 1},
});
