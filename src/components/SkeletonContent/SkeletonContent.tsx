import {LinearGradient} from 'expo-linear-gradient';
import {type ReactNode, useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {cssAnimation, CssAnimatedView} from '@/platform/cssAnimation';
import {useTheme} from '@/theme/useTheme';

/** Most content loads faster. Starting the animation would only delay it. */
const SWEEP_DELAY = 300; // ms

const sweep = (from: `${number}%`, to: `${number}%`) =>
  cssAnimation({
    from: {transform: [{translateX: from}]},
    to: {transform: [{translateX: to}]},
    duration: 1400,
    easing: 'ease-in-out',
    isEndless: true,
  });

const sweeps = {horizontalLeft: sweep('100%', '-100%'), horizontalRight: sweep('-100%', '100%')};

/** One placeholder box, or a container of nested boxes. */
export interface SkeletonBone extends ViewStyle {
  key?: string;
  children?: SkeletonBone[];
}

interface SkeletonContentProps {
  isLoading: boolean;
  layout?: SkeletonBone[];
  animationDirection?: 'horizontalLeft' | 'horizontalRight';
  containerStyle?: StyleProp<ViewStyle>;
  /** On a card, or on a screen of a card's colour: in dark mode the other boxes have that colour themselves. */
  isOnSurface?: boolean;
  boneColor?: string;
  highlightColor?: string;
  /** The loaded content. */
  children?: ReactNode;
}

/** Grey boxes in the layout of the content that is loading, with a moving highlight. */
export function SkeletonContent({
  isLoading,
  layout = [],
  animationDirection = 'horizontalLeft',
  containerStyle,
  isOnSurface = false,
  boneColor,
  highlightColor,
  children,
}: SkeletonContentProps) {
  const {colors, isDark, roles} = useTheme();
  const [isSweeping, setIsSweeping] = useState(false);

  useEffect(() => {
    if (isLoading) {
      const start = setTimeout(() => setIsSweeping(true), SWEEP_DELAY);
      return () => clearTimeout(start);
    }
  }, [isLoading]);

  if (!isLoading) {
    return children;
  }

  const [ownBone, ownHighlight] = !isDark
    ? ['#E1E9EE', '#F2F8FC']
    : isOnSurface
      ? [roles.page, colors.inputBackground]
      : [roles.surface, roles.page];
  const bone = boneColor ?? ownBone;
  const highlight = highlightColor ?? ownHighlight;

  const renderBones = (bones: SkeletonBone[]): ReactNode =>
    bones.map(({key, children: inner, ...style}, position) =>
      inner ? (
        <View key={key ?? position} style={style}>
          {renderBones(inner)}
        </View>
      ) : (
        <View key={key ?? position} style={[styles.bone, {backgroundColor: bone}, style]}>
          {isSweeping && (
            <CssAnimatedView style={[StyleSheet.absoluteFill, sweeps[animationDirection]]}>
              <LinearGradient
                colors={[bone, highlight, bone]}
                start={{x: 0, y: 0.5}}
                end={{x: 1, y: 0.5}}
                style={styles.gradient}
              />
            </CssAnimatedView>
          )}
        </View>
      ),
    );

  return (
    <View testID="skeleton" aria-hidden style={containerStyle}>
      {renderBones(layout)}
    </View>
  );
}

const styles = StyleSheet.create({
  bone: {overflow: 'hidden', borderRadius: 4},
  gradient: {flex: 1},
});
