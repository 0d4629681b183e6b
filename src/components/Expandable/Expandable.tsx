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
import {darkThemeStyles, themeStyles} from '@/theme/palettes';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface ExpandableProps {
  title?: string;
  /** Replaces the title row, arrow included. */
  titleComponent?: ReactNode;
  children?: ReactNode;
  /** Open when first drawn; later changes are not followed. */
  ifExpanded?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  showIcon?: boolean;
  withSeparator?: boolean;
  withStyleForExpandedTitle?: boolean;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  onHandleRef?: RefCallback<View>;
}

const run = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: 300,
    easing: Easing.linear,
    useNativeDriver: Platform.OS !== 'web',
  });

/** A section whose title row opens and closes it. */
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
  const {colors, isDark} = useTheme();
  const [isOpen, setIsOpen] = useState(ifExpanded);
  const [turn] = useState(() => new Animated.Value(ifExpanded ? 1 : 0));
  const [opacity] = useState(() => new Animated.Value(ifExpanded ? 1 : 0));

  const toggle = () => {
    onPress?.();
    const target = isOpen ? 0 : 1;
    setIsOpen(!isOpen);
    // The content shows once the arrow has turned.
    Animated.sequence([run(turn, target), run(opacity, target)]).start();
  };

  const hasOpenTitle = isOpen && !!children && withStyleForExpandedTitle;
  const openTitleStyle = [styles.openTitle, {color: isDark ? darkThemeStyles.green : themeStyles.green_1}];

  return (
    <View ref={onHandleRef} style={style}>
      <Touchable aria-expanded={isOpen} testID="expand" disabled={disabled} onPress={toggle}>
        {titleComponent ?? (
          <View
            style={[
              styles.titleRow,
              withSeparator && [
                styles.separator,
                {borderBottomColor: isDark ? colors.divider : themeStyles.lightGray},
              ],
            ]}
          >
            <Text
              style={[
                styles.title,
                {color: isDark ? colors.textColor : themeStyles.black},
                styleText,
                hasOpenTitle && openTitleStyle,
              ]}
            >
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
