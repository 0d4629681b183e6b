/*
 * Draws a row of pill-shaped options of which one is chosen, wrapping when there is no room. It
 * keeps no state: a tap reports the value, and the mark moves once the parent passes it back as
 * chosen.
 */
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {fonts} from '@/theme/fonts';
import {activeOpacity} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface ChoiceProps<Value> {
  /**
   * Read out by screen readers as the group's name, not shown.
   */
  title: string;
  /**
   * The labels also serve as React keys, so they must differ within a list.
   */
  options: readonly (readonly [label: string, value: Value])[];
  chosen: Value;
  onChoose: (value: Value) => void;
}

export function Choice<Value>({title, options, chosen, onChoose}: ChoiceProps<Value>) {
  const {colors, roles} = useTheme();
  return (
    <View role="radiogroup" aria-label={title} style={styles.options}>
      {options.map(([label, value]) => {
        // Compares by identity, so an object must be the same instance as in the options;
        // undefined works as a value too.
        const isChosen = value === chosen;
        return (
          <TouchableOpacity
            key={label}
            role="radio"
            aria-checked={isChosen}
            activeOpacity={activeOpacity}
            style={[
              styles.option,
              {borderColor: colors.borderColor},
              isChosen && {backgroundColor: roles.text, borderColor: roles.text},
            ]}
            onPress={() => onChoose(value)}
          >
            <Text style={[styles.label, {color: isChosen ? roles.page : roles.text}]}>{label}</Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  options: {flexDirection: 'row', flexWrap: 'wrap', gap: 5},
  option: {paddingHorizontal: 10, paddingVertical: 5, borderWidth: 1, borderRadius: 15},
  label: {fontFamily: fonts.regularFont, fontSize: 12},
});
