/*
 * Shows the current choice, or a placeholder, in a box that looks like a text field, and leaves
 * the choosing to the caller through `onPress`. It holds no state: text, colours and the spoken
 * label are derived from the props on each render. The error state changes the border, adds an
 * icon and can add a message below the field.
 */
import type {Ref} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {fieldFont} from '@/theme/TextInput';
import {useTheme} from '@/theme/useTheme';

interface VMDropdownProps {
  ref?: Ref<View>;
  /** The text above the field. A screen reader says it before the choice. */
  label?: string;
  /** Null or undefined shows the placeholder. */
  selected?: string | null;
  placeholder?: string;
  onPress?: () => void;
  disabled?: boolean;
  hasError?: boolean;
  errorMessage?: string;
  /**
   * Keeps the message line in the layout even without an error, so that the content below doesn't
   * jump when one appears. An `errorMessage` passed along is then shown whatever `hasError` says.
   */
  displayErrorAlways?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Replaces the default background, border and corners. */
  fieldContainerStyle?: StyleProp<ViewStyle>;
}

/** Looks like a text field. `onPress` opens a picker. */
export function VMDropdown({
  ref,
  label,
  selected,
  placeholder,
  onPress,
  disabled = false,
  hasError = false,
  errorMessage,
  displayErrorAlways = false,
  containerStyle,
  fieldContainerStyle,
}: VMDropdownProps) {
  const {colors, roles} = useTheme();
  // Only null and undefined count as no choice. An empty string is a selection: it shows an empty
  // field, not the placeholder.
  const hasSelection = selected != null;
  const shown = hasSelection ? selected : placeholder;
  // Joins the parts that exist: label "Judet" with placeholder "Alege" gives "Judet, Alege". A
  // text equal to the label is not said twice, and the message is added only while `hasError` is
  // set.
  const spoken = [label, shown !== label && shown, hasError && errorMessage].filter(Boolean).join(', ');

  const defaultStyle = [styles.defaultStyle, {backgroundColor: roles.field, borderColor: roles.fieldBorder}];

  // `label` is only spoken, not drawn here. The error border is last in the field's styles, so it
  // also recolours a custom `fieldContainerStyle`, but that style must bring its own border width
  // for it to be seen.
  return (
    <Touchable
      ref={ref}
      label={label && spoken}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[styles.container, containerStyle]}
    >
      <View
        style={[styles.field, fieldContainerStyle ?? defaultStyle, hasError && {borderColor: roles.error}]}
      >
        <Text
          variant="body"
          numberOfLines={1}
          style={[
            styles.text,
            fieldFont,
            {
              color: hasSelection ? roles.text : hasError ? roles.error : roles.placeholder,
            },
          ]}
        >
          {shown}
        </Text>
        <View style={styles.glyphs}>
          {hasError && <VMIconFont name="error" size={25} color={roles.error} />}
          <VMIconFont name="arrow-down" size={25} color={colors.primaryColor} />
        </View>
      </View>
      {((hasError && !!errorMessage) || displayErrorAlways) && (
        <Text variant="caption" tone="error" accessibilityLiveRegion="polite" style={styles.error}>
          {errorMessage}
        </Text>
      )}
    </Touchable>
  );
}

/**
 * The text may take 80% of the row and the glyphs take the other 20%, so a long choice is cut off
 * before it reaches the icons.
 */
const styles = StyleSheet.create({
  container: {marginBottom: DEFAULT_SIZE},
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingLeft: 12,
    paddingRight: 8,
  },
  defaultStyle: {
    borderWidth: 1,
    ...leafCorners,
  },
  text: {maxWidth: '80%'},
  glyphs: {width: '20%', flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end'},
  error: {marginTop: 4, minHeight: 16},
});
