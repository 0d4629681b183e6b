import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {touchArea} from '@/platform/touchArea';
import {LARGE_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

const LOOKS = {
  previous: {label: 'Fotografia anterioara', glyph: 'arrow-left', place: {left: LARGE_SIZE}},
  next: {label: 'Fotografia urmatoare', glyph: 'arrow-right', place: {right: LARGE_SIZE}},
} as const;

/** The previous or next button over the photo. */
export function StepButton({to, onPress}: {to: keyof typeof LOOKS; onPress: () => void}) {
  const {colors} = useTheme();
  const {label, glyph, place} = LOOKS[to];
  return (
    <Touchable
      label={label}
      testID={`ReviewImage/${to}`}
      {...touchArea(sharedStyles.hitSlop)}
      style={[styles.button, place, {backgroundColor: colors.primaryColor}]}
      onPress={onPress}
    >
      <VMIconFont name={glyph} size={20} color="white" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
