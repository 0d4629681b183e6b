/*
 * Draws one row of a filter panel: a pressable title with an arrow, and beneath it the pills when
 * there are some. The title and the area around the pills are two separate touchables that share
 * `onPress` and `disabled`, so a press between pills opens the choices just as the title does. The
 * component keeps no state; what a pill does when pressed comes from its own props.
 */
import {StyleSheet, TouchableOpacity} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {VMFilterPill, type VMFilterPillProps} from '@/components/VMFilterPill/VMFilterPill';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {activeOpacity, DEFAULT_SIZE, isIOS, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * On iOS `index` sets the delay of the fade-in: row 3 starts after 150 ms and is fully visible at
 * 450 ms.
 */
interface FilterRowProps {
  label: string;
  /**
   * `key` must be unique within the row. It is split off before the other props are spread,
   * because React takes a key separately and doesn't pass it on as a prop.
   */
  pills: readonly (VMFilterPillProps & {key: string})[];
  /** Position among the rows, which appear one after the other. */
  index: number;
  /**
   * Stops presses on the title and on the area around the pills. It isn't handed on to the pills
   * themselves.
   */
  disabled?: boolean;
  /** With pills the arrow points down at them. */
  pointsAtPills?: boolean;
  testID: string;
  onPress: () => void;
}

/** A row of a filter panel: opens the choices, and shows the ones that were made, which can be removed. */
export function FilterRow({
  label,
  pills,
  index,
  disabled = false,
  pointsAtPills = false,
  testID,
  onPress,
}: FilterRowProps) {
  const {roles} = useTheme();
  return (
    <Animated.View
      entering={isIOS ? FadeIn.duration(300).delay(50 * index) : undefined}
      style={[styles.card, sharedStyles.shadowContainer, {backgroundColor: roles.surface}]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        testID={testID}
        activeOpacity={activeOpacity}
        disabled={disabled}
        style={styles.title}
        onPress={onPress}
      >
        <Text style={[styles.label, {color: roles.text}]}>{label}</Text>
        <VMIconFont
          name={pointsAtPills && pills.length > 0 ? 'arrow-down' : 'arrow-right'}
          size={22}
          color={roles.text}
        />
      </TouchableOpacity>
      {pills.length > 0 && (
        // Apart from the title, so that a screen reader finds each pill.
        <TouchableOpacity
          accessible={false}
          focusable={false}
          activeOpacity={1}
          disabled={disabled}
          style={styles.pills}
          onPress={onPress}
        >
          {pills.map(({key, ...pill}) => (
            <VMFilterPill key={key} {...pill} />
          ))}
        </TouchableOpacity>
      )}
    </Animated.View>
  );
}

/**
 * The negative top margin of `pills` takes back part of the title's bottom padding, which would
 * otherwise leave a wide gap between the two.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: SMALL_SIZE,
    ...leafCorners,
  },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SMALL_SIZE,
    padding: DEFAULT_SIZE,
  },
  label: {flexShrink: 1, fontFamily: fonts.mediumFont, fontSize: 15, lineHeight: 22},
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: -SMALL_SIZE,
    paddingBottom: DEFAULT_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
  },
});
