/*
 * Puts a vector animation into a box of fixed size and supplies the defaults: the app's loader, 50
 * by 50, playing endlessly. Another animation can take its place through source if it accepts the
 * same props.
 */
import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';

import {LoaderAnimation} from './LoaderAnimation';

/** A vector animation made of components. */
export type VectorAnimation = ComponentType<{
  width: number;
  height: number;
  autoPlay: boolean;
  loop: boolean;
  /**
   * The default loader calls this only when autoPlay is on and loop is off.
   */
  onAnimationFinish?: () => void;
}>;

interface LottieAnimationProps {
  source?: VectorAnimation;
  width?: number;
  height?: number;
  autoPlay?: boolean;
  loop?: boolean;
  onAnimationFinish?: () => void;
}

export function LottieAnimation({
  source: Animation = LoaderAnimation,
  width = 50,
  height = 50,
  autoPlay = true,
  loop = true,
  onAnimationFinish,
}: LottieAnimationProps) {
  return (
    <View style={[styles.box, {width, height}]}>
      <Animation
        width={width}
        height={height}
        autoPlay={autoPlay}
        loop={loop}
        onAnimationFinish={onAnimationFinish}
      />
    </View>
  );
}

const styles = StyleSheet.create({box: {alignItems: 'center', justifyContent: 'center'}});
