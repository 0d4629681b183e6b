/*
 * Shows a title bar that toggles a panel of any content. The content stays mounted and reports its
 * height through onLayout; the area around it moves between 0 and that height. The arrow turns and
 * the content fades over the same time.
 */
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface DropDownAnimatedProps {
  title: string;
  /**
   * Read on the first render only; a later change of this prop neither opens nor closes the panel.
   */
  initiallyOpen?: boolean;
  /** Of opening and closing, in ms. */
  duration?: number;
  children: ReactNode;
}

/** A bar that expands and collapses the panel below it, animated to the content's height. */
export function DropDownAnimated({
  title,
  initiallyOpen = false,
  duration = 220,
  children,
}: DropDownAnimatedProps) {
  const {roles} = useTheme();
  const [isOpen, setIsOpen] = useState(initiallyOpen);
  // Stays 0 until the first layout, so a panel that starts open gets its height only after the
  // content has been measured.
  const [contentHeight, setContentHeight] = useState(0);
  // Shared by the arrow and the area, so that both run in step.
  const transition = {transitionDuration: duration, transitionTimingFunction: 'ease-out'} as const;

  // With content 180 high, opening takes the height from 0 to 180 and the opacity from 0 to 1 in
  // 220 ms. If the content grows to 240 while open, onLayout stores that and the area follows.
  // Since collapsed content is still mounted, aria-hidden keeps it from screen readers.
  return (
    <View style={[styles.panel, {borderColor: roles.divider}]}>
      <Touchable
        activeOpacity={0.8}
        aria-expanded={isOpen}
        testID="DropDown"
        style={styles.bar}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text variant="heading" style={styles.title}>
          {title}
        </Text>
        <Animated.View
          style={[
            transition,
            {transitionProperty: 'transform', transform: [{rotate: isOpen ? '180deg' : '0deg'}]},
          ]}
        >
          <VMIconFont name="arrow-down" size={25} color={roles.text} />
        </Animated.View>
      </Touchable>
      <Animated.View
        aria-hidden={!isOpen}
        style={[
          styles.area,
          transition,
          {
            transitionProperty: ['height', 'opacity'],
            height: isOpen ? contentHeight : 0,
            opacity: isOpen ? 1 : 0,
          },
        ]}
      >
        <View
          // Absolute, so that the content keeps its full height while the panel is collapsed.
          style={styles.content}
          onLayout={({nativeEvent}) => setContentHeight(nativeEvent.layout.height)}
        >
          <View style={[styles.divider, {backgroundColor: roles.divider}]} />
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * Absolute content gives its parent no height, which is why the area needs an explicit one. The
 * area's overflow setting cuts off what exceeds the height during the movement.
 */
const styles = StyleSheet.create({
  panel: {borderWidth: 1, borderRadius: 6},
  bar: {height: 45, flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, paddingHorizontal: 14},
  title: {flex: 1},
  area: {overflow: 'hidden'},
  content: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    gap: SMALL_SIZE,
    paddingHorizontal: 14,
    paddingBottom: 14,
  },
  divider: {height: 2},
});
