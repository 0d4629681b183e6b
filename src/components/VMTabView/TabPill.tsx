/*
 * Draws a single tab as a pill and announces it as a tab with its selected state. It keeps no
 * state: `selected` comes from the parent, and a press is only reported. The first local import is
 * there for its side effects.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import '@/platform/choiceKeys';
import {Touchable} from '@/components/Touchable/Touchable';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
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
  const {colors, isDark, roles} = useTheme();
  // In light mode the fill stays white, so border and font weight mark the selection; in dark mode
  // the fill changes, and the label turns black on it.
  const backgroundColor = isDark ? (selected ? colors.secondaryColor : roles.page) : colors.white;

  return (
    <Touchable
      role="tab"
      aria-selected={selected}
      onPress={onPress}
      style={[
        styles.pill,
        sharedStyles.cardShadow,
        {backgroundColor, borderColor: selected || isDark ? colors.secondaryColor : colors.white},
        containerStyle,
      ]}
    >
      <Text
        variant="body"
        numberOfLines={1}
        style={[{color: selected && isDark ? colors.black : roles.text}, selected && styles.selectedLabel]}
      >
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * The border has the same width in both states and only changes colour, so selecting doesn't
 * resize the pill.
 */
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
