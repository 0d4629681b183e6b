import {type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle} from 'react-native';

import '@/platform/spaceKey';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {activeOpacity} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface TabPillProps {
  label: string;
  selected: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function TabPill({label, selected, containerStyle, onPress}: TabPillProps) {
  const {colors, isDark} = useTheme();
  const ground = isDark ? (selected ? colors.secondaryColor : colors.bgColor) : colors.white;

  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={selected}
      activeOpacity={activeOpacity}
      onPress={onPress}
      style={[
        styles.pill,
        sharedStyles.cardShadow,
        {backgroundColor: ground, borderColor: selected || isDark ? colors.secondaryColor : colors.white},
        containerStyle,
      ]}
    >
      <Text
        numberOfLines={1}
        style={[
          sharedStyles.normalText,
          {color: selected && isDark ? colors.black : colors.textColor},
          selected && styles.selectedLabel,
        ]}
      >
        {label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1.5,
    ...leafCorners,
  },
  selectedLabel: {fontFamily: fonts.mediumBoldFont},
});
