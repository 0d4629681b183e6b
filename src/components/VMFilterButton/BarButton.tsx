/*
 * Draws a button with two lines of text, a title and the current choice in smaller, muted type.
 * Both lines are children of one VMButton, and the detail starts with a line break to get below
 * the title.
 */
import type {DimensionValue} from 'react-native';
import {StyleSheet} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {fonts} from '@/theme/fonts';
import {buttonCorners} from '@/theme/leafCorners';
import {activeOpacity} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** A non-breaking space keeps the line, so that the titles beside each other are aligned. */
const NO_DETAIL = '\u00a0';

interface BarButtonProps {
  title: string;
  /** The current choice. */
  detail?: string | null;
  width: DimensionValue;
  testID?: string;
  onPress: () => void;
}

/** A button of a `BottomBar`. */
export function BarButton({title, detail, width, testID, onPress}: BarButtonProps) {
  // The detail is tested with `||`, so an empty string gets the non-breaking space just as null
  // does, and the button keeps its second line.
  const {colors, isKelda, roles} = useTheme();
  return (
    <VMButton
      width={width}
      accessabilityLabel={testID}
      activeOpacity={activeOpacity}
      buttonStyle={[
        styles.button,
        {backgroundColor: roles.bar, borderColor: isKelda ? colors.filtersButton : colors.secondaryColor},
        buttonCorners,
      ]}
      buttonTextStyle={[styles.title, {color: roles.text}]}
      onPress={onPress}
    >
      {title}
      <Text style={[styles.detail, {color: roles.mutedText}]}>{`\n${detail || NO_DETAIL}`}</Text>
    </VMButton>
  );
}

/**
 * The two line heights add up to 30, and the 40 height less two borders of 1.5 leaves 37. The zero
 * padding is needed for both lines to fit.
 */
const styles = StyleSheet.create({
  button: {height: 40, borderWidth: 1.5, paddingVertical: 0, paddingHorizontal: 0},
  title: {fontFamily: fonts.mediumBoldFont, fontSize: 13, lineHeight: 16},
  detail: {fontFamily: fonts.regularFont, fontSize: 10, lineHeight: 14},
});
