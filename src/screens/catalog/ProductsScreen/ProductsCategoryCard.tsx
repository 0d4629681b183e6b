import {StyleSheet} from 'react-native';
import Animated, {FadeInRight, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {Touchable} from '@/components/Touchable/Touchable';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface ProductsCategoryCardProps {
  label: string;
  totalProducts: number;
  isSelected: boolean;
  index: number;
  onPress: () => void;
}

export function ProductsCategoryCard({
  label,
  totalProducts,
  isSelected,
  index,
  onPress,
}: ProductsCategoryCardProps) {
  const {colors, isDark, roles} = useTheme();
  const scale = useSharedValue(1);
  const scaleStyle = useAnimatedStyle(() => ({transform: [{scale: scale.get()}]}));

  return (
    <Animated.View entering={FadeInRight.duration(250).delay(index * 80)}>
      <Animated.View style={scaleStyle}>
        <Touchable
          isPressed={isSelected}
          activeOpacity={1}
          {...touchArea(8)}
          style={[
            styles.card,
            sharedStyles.shadowContainer,
            {backgroundColor: roles.surface},
            isSelected && {borderColor: isDark ? colors.primaryColor : colors.secondaryColor},
          ]}
          onPressIn={() => scale.set(withTiming(0.97, {duration: 90}))}
          onPressOut={() => scale.set(withTiming(1, {duration: 120}))}
          onPress={onPress}
        >
          <Text numberOfLines={2} style={[styles.label, {color: roles.text}]}>
            {label}
          </Text>
          <Text style={[styles.count, {color: isDark ? colors.disabledGray : colors.subtitleDarker}]}>
            {`${totalProducts} ${totalProducts > 19 ? 'de produse' : 'produse'}`}
          </Text>
        </Touchable>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    minWidth: 90,
    maxWidth: 150,
    minHeight: 56,
    justifyContent: 'center',
    gap: 2,
    paddingVertical: SMALL_SIZE,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: 'transparent',
    ...leafCorners,
  },
  label: {fontFamily: fonts.mediumFont, fontSize: 12, lineHeight: 16},
  count: {fontFamily: fonts.regularFont, fontSize: 11, lineHeight: 14},
});
