/*
 * Draws the bordered search input with a single icon button at its right end. The text is
 * controlled: it comes in as a prop, edits go out through a callback, and the only state kept here
 * is whether the field is still in its first focus. That same text drives the button: an empty
 * field shows a disabled search glyph, anything else an enabled close glyph. Submitting and Escape
 * are handed to the parent, which also holds the ref and can focus the field again.
 */
import {type Ref, useState} from 'react';
import {Platform, StyleSheet, TouchableOpacity, View} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {activeOpacity, SMALL_SIZE} from '@/theme/scaling';
import {TextInput} from '@/theme/TextInput';
import {useTheme} from '@/theme/useTheme';

import {selectOnFocus} from './selectOnFocus';

interface SearchFieldProps {
  /**
   * Taken as an ordinary prop and handed straight to the input, so that the parent can call
   * `focus()` on it.
   */
  ref: Ref<TextInput>;
  text: string;
  /**
   * Gets the whole new text, not just the added characters. The parent has to pass it back as
   * `text`, or the edit doesn't stay in the field.
   */
  onInputChangeText: (text: string) => void;
  /** The icon clears the text. */
  onIconPress: () => void;
  /**
   * The input keeps the focus after a submit, because `blurOnSubmit` is off.
   */
  onSubmit: () => void;
  onEscape: () => void;
}

/**
 * `isOpening` turns false at the first blur and stays so while the field is mounted; from then on
 * `false` is spread instead of the select-on-focus props, which adds nothing. `autoFocus` is off
 * on the web, so there the parent has to focus the field through `ref`.
 */
export function SearchField({
  ref,
  text,
  onInputChangeText,
  onIconPress,
  onSubmit,
  onEscape,
}: SearchFieldProps) {
  const {colors, isDark, roles} = useTheme();
  // When the screen opens, the text of the last search is selected, so that typing replaces it. Later focuses keep the
  // caret where it was.
  const [isOpening, setIsOpening] = useState(true);

  return (
    <View
      style={[
        styles.field,
        {borderColor: colors.searchBorder, backgroundColor: isDark ? colors.inputBackground : '#F7F7F7'},
      ]}
    >
      <TextInput
        ref={ref}
        testID="Search/Input"
        accessibilityLabel="Cauta produsul dorit"
        placeholder="Cauta produsul dorit"
        placeholderTextColor={roles.placeholder}
        selectionColor={colors.primaryColor}
        keyboardAppearance={isDark ? 'dark' : 'light'}
        returnKeyType="search"
        autoFocus={Platform.OS !== 'web'}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        {...(isOpening && selectOnFocus)}
        blurOnSubmit={false}
        value={text}
        onBlur={() => setIsOpening(false)}
        onChangeText={onInputChangeText}
        onSubmitEditing={onSubmit}
        onKeyPress={({nativeEvent}) => {
          if (nativeEvent.key === 'Escape') {
            onEscape();
          }
        }}
        style={[styles.input, {color: roles.text}]}
      />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={text ? 'Sterge textul' : 'Cauta'}
        testID="Search/Clear"
        activeOpacity={activeOpacity}
        disabled={!text}
        {...touchArea(5)}
        style={styles.icon}
        onPress={onIconPress}
      >
        <VMIconFont name={text ? 'close' : 'search'} size={text ? 18 : 24} color={roles.text} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    ...leafCorners,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingLeft: SMALL_SIZE,
    fontFamily: fonts.regularFont,
    fontSize: 14,
    // The caret shows the focus well enough.
    ...Platform.select({web: {outlineStyle: 'none'} as object}),
  },
  icon: {width: 36, height: '100%', alignItems: 'center', justifyContent: 'center'},
});
