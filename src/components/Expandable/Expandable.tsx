/*
 * Shows a pressable title and, while open, the content below it. The open state lives here, so the
 * parent can choose only its initial value and is told of presses. Two animated values go with it:
 * `turn` rotates the arrow and `opacity` fades the content.
 */
import {type ReactNode, type RefCallback, useState} from 'react';
import {
  Animated,
  Easing,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface ExpandableProps {
  title?: string;
  /** Replaces the title and its arrow. */
  titleComponent?: ReactNode;
  children?: ReactNode;
  /** The initial state. */
  ifExpanded?: boolean;
  /**
   * Called at each press, before the state changes, for opening and closing alike.
   */
  onPress?: () => void;
  disabled?: boolean;
  showIcon?: boolean;
  /**
   * Belongs to the default title row, so it has no effect together with `titleComponent`; the same
   * goes for `showIcon` and `styleText`.
   */
  withSeparator?: boolean;
  withStyleForExpandedTitle?: boolean;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  onHandleRef?: RefCallback<View>;
}

/**
 * Rotation and opacity are both properties that the native driver can animate. The web has no such
 * driver, so JavaScript does it there.
 */
const run = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: 300,
    easing: Easing.linear,
    useNativeDriver: Platform.OS !== 'web',
  });

/** A section that opens and closes when its title is pressed. */
export function Expandable({
  title,
  titleComponent,
  children,
  ifExpanded = false,
  onPress,
  disabled = false,
  showIcon = true,
  withSeparator = false,
  withStyleForExpandedTitle = true,
  style,
  styleText,
  onHandleRef,
}: ExpandableProps) {
  const {colors, roles} = useTheme();
  // Only the first render reads `ifExpanded`; later changes of it do nothing.
  const [isOpen, setIsOpen] = useState(ifExpanded);
  // Both values start at their end position when the section is initially open, so that it appears
  // without an animation.
  const [turn] = useState(() => new Animated.Value(ifExpanded ? 1 : 0));
  const [opacity] = useState(() => new Animated.Value(ifExpanded ? 1 : 0));

  const toggle = () => {
    onPress?.();
    const target = isOpen ? 0 : 1;
    // When opening, the content takes its space at once but is transparent for the first 300 ms,
    // while the arrow turns. When closing, it is removed at once; `opacity` still has to return to
    // 0, so that the next opening can fade in.
    setIsOpen(!isOpen);
    // The content fades in after the arrow has turned.
    Animated.sequence([run(turn, target), run(opacity, target)]).start();
  };

  // A section without content keeps its normal title when it is open.
  const hasOpenTitle = isOpen && !!children && withStyleForExpandedTitle;
  // Comes last in the title's styles, so its color and font win over `styleText`.
  const openTitleStyle = [styles.openTitle, {color: roles.success}];

  return (
    <View ref={onHandleRef} style={style}>
      <Touchable aria-expanded={isOpen} testID="expand" disabled={disabled} onPress={toggle}>
        {titleComponent ?? (
          <View
            style={[styles.titleRow, withSeparator && [styles.separator, {borderBottomColor: roles.divider}]]}
          >
            <Text style={[styles.title, {color: roles.text}, styleText, hasOpenTitle && openTitleStyle]}>
              {title}
            </Text>
            {showIcon && (
              <Animated.View
                style={{
                  transform: [
                    {rotate: turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '90deg']})},
                  ],
                }}
              >
                <VMIconFont name="arrow-right" size={20} color={colors.primaryColor} />
              </Animated.View>
            )}
          </View>
        )}
      </Touchable>
      {isOpen && <Animated.View style={{opacity}}>{children}</Animated.View>}
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: {minHeight: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  separator: {borderBottomWidth: 1, borderBottomLeftRadius: 5, borderBottomRightRadius: 5},
  title: {flexShrink: 1, fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 16},
  openTitle: {fontFamily: fonts.mediumBoldFont},
});
