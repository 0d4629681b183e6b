import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useTheme} from '@/theme/useTheme';

interface IconCircleProps {
  isOn: boolean;
  large: boolean;
  /** Draws the symbol in the colour that stands out on the circle. */
  children: (color: string | undefined) => ReactNode;
}

export function IconCircle({isOn, large, children}: IconCircleProps) {
  const {colors, isDark} = useTheme();
  const restingCircle = isDark ? colors.primaryBlack : colors.lightGray2;
  const restingSymbol = isDark ? colors.textColor : colors.black;
  return (
    <View
      style={[
        styles.circle,
        large && styles.largeCircle,
        {backgroundColor: isOn ? colors.onlyOnlineStock : restingCircle},
      ]}
    >
      {children(isOn ? colors.white : restingSymbol)}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center'},
  largeCircle: {width: 40, height: 40, borderRadius: 20},
});
