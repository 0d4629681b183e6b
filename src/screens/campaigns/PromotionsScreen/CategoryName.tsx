/*
 * Draws one animated chip of the category row. Two shared values drive it: `presence` fades and
 * slides the chip in once it has mounted, and `scale` shrinks it slightly while a finger is down.
 * Both meet in one animated style on the outer view, so the colours and the press handling inside
 * stay independent of the motion.
 */
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withDelay, withTiming} from 'react-native-reanimated';

import {Touchable} from '@/components/Touchable/Touchable';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface CategoryNameProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  /** Place in the row. */
  index: number;
}

/** Each chip comes a little later than the one before. */
const STAGGER = 80; // ms
const entrance = {duration: 250};
/**
 * The chip starts this far to the right of its place; at half presence it is still 12.5 away.
 */
const ENTRANCE_OFFSET = 25;

/** A chip that opens a category of the campaign. */
export function CategoryName({label, isSelected, onPress, index}: CategoryNameProps) {
  const {colors, roles} = useTheme();
  // Starting from 0 keeps the chip transparent until the effect below runs.
  const presence = useSharedValue(0);
  const scale = useSharedValue(1);
  const motion = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{translateX: (1 - presence.get()) * ENTRANCE_OFFSET}, {scale: scale.get()}],
  }));

  useEffect(() => {
    // The chip with index 3 waits 240 ms and is fully shown after 490 ms. If a reorder changes the
    // index of a chip already at 1, it animates from 1 to 1 and stays visible.
    presence.set(withDelay(index * STAGGER, withTiming(1, entrance)));
  }, [presence, index]);

  return (
    <Animated.View style={motion}>
      <Touchable
        {...touchArea({top: 8, bottom: 8, left: 8, right: 8})}
        isPressed={isSelected}
        testID="Campaign/Category"
        activeOpacity={1}
        onPressIn={() => scale.set(withTiming(0.97, {duration: 90}))}
        onPressOut={() => scale.set(withTiming(1, {duration: 120}))}
        onPress={onPress}
        style={[styles.chip, {backgroundColor: isSelected ? colors.primaryColor : colors.secondaryColor}]}
      >
        <Text
          numberOfLines={1}
          style={[
            styles.label,
            {color: roles.textOnButton},
            isSelected && [styles.selected, {color: colors.white}],
          ]}
        >
          {label}
        </Text>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  chip: {height: 34, justifyContent: 'center', paddingHorizontal: DEFAULT_SIZE, borderRadius: 17},
  label: {fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 18},
  selected: {fontFamily: fonts.boldFont},
});
