/*
 * Draws five pressable stars as a radio group. It keeps no state: a press reports the star's
 * number through `onChange`, and the stars change only when the parent passes the new `rating`.
 */
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {touchArea} from '@/platform/touchArea';
import {useTheme} from '@/theme/useTheme';

const STARS = [1, 2, 3, 4, 5];

interface StarPickerProps {
  /** 0: none chosen yet. */
  rating: number;
  /**
   * Also sets the spacing. The gap is size / 3 and the touch area adds size / 6 on each side, so
   * neighbouring areas meet without overlapping: for 18, a gap of 6 and 3 per side.
   */
  size: number;
  /** For screen readers: what is rated. */
  label?: string;
  onChange: (rating: number) => void;
}

/**
 * Colour and checked state differ: with a rating of 3, stars 1 to 3 are coloured, but only star 3
 * is announced as checked.
 */
export function StarPicker({rating, size, label = 'Nota', onChange}: StarPickerProps) {
  const {colors} = useTheme();
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={label} style={[styles.stars, {gap: size / 3}]}>
      {STARS.map(star => (
        <Touchable
          key={star}
          role="radio"
          label={star === 1 ? '1 stea' : `${star} stele`}
          aria-checked={star === rating}
          testID={`Review/Star/${star}`}
          {...touchArea({top: 10, bottom: 10, left: size / 6, right: size / 6})}
          onPress={() => onChange(star)}
        >
          <VMIconFont
            name="rating"
            size={size}
            color={star <= rating ? colors.secondaryColor : colors.starGray}
          />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({stars: {flexDirection: 'row'}});
