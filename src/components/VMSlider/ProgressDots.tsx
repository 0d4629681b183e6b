/*
 * Draws a row of dots with one emphasised to show a position, hidden from screen readers because
 * it adds nothing they can act on.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {PlainView} from '@/theme/plainElements';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

interface ProgressDotsProps {
  count: number;
  active: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * `active` counts from 0; a value outside the range leaves the dots all inactive, and a `count` of
 * 0 gives an empty row.
 */
export function ProgressDots({count, active, style}: ProgressDotsProps) {
  const {roles} = useTheme();
  return (
    <View aria-hidden style={[sharedStyles.dotsContainer, style]}>
      {Array.from({length: count}, (_, position) => (
        <PlainView
          key={position}
          style={[
            sharedStyles.dot,
            sharedStyles.inactiveDot,
            position === active && [
              sharedStyles.activeDot,
              styles.active,
              {backgroundColor: roles.activeDot},
            ],
          ]}
        />
      ))}
    </View>
  );
}

/**
 * A transform doesn't take part in layout, so the neighbours keep their places.
 */
const styles = StyleSheet.create({active: {transform: [{scale: 1.5}]}});
