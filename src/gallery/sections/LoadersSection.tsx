/*
 * Shows spinners and overlays inside sized boxes, a skeleton row and a progress bar that a button
 * moves on. The progress is the only state; the loaders aren't tied to any real loading.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomProgressBar} from '@/components/CustomProgressBar/CustomProgressBar';
import {LoadingIndicator} from '@/components/LoadingIndicator/LoadingIndicator';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {VMAnimatedLoader} from '@/components/VMAnimatedLoader/VMAnimatedLoader';
import {VMButton} from '@/components/VMButton/VMButton';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';
import {useTheme} from '@/theme/useTheme';

/**
 * One placeholder of the skeleton: a block of 150 by 150 and a line of 120 by 14. The layout uses
 * the same object twice.
 */
const card = {
  marginRight: 10,
  children: [
    {width: 150, height: 150},
    {width: 120, height: 14, marginTop: 8},
  ],
};

export function LoadersSection() {
  const {colors, roles} = useTheme();
  // A fraction, with 1 as full. Each press adds 0.25 and a press at 1 starts again at 0.25, not at
  // 0: 0.25, 0.5, 0.75, 1, 0.25. Quarters are exact in floating point, so the value lands on 1
  // exactly; a step such as 0.1 gathers rounding errors and could overshoot it.
  const [progress, setProgress] = useState(0.25);
  return (
    <Section>
      <Example title="LoadingIndicator, VMAnimatedLoader over its parent">
        <View style={styles.box}>
          <LoadingIndicator />
          <View style={styles.box}>
            <VMAnimatedLoader active withOverlay />
          </View>
        </View>
      </Example>
      <Example title="SpinnerLayer over its parent">
        <View style={styles.box}>
          <SpinnerLayer />
        </View>
      </Example>
      <Example title="SkeletonContent">
        <SkeletonContent
          isLoading
          animationDirection="horizontalLeft"
          containerStyle={styles.cards}
          layout={[card, card]}
        />
      </Example>
      <Example title="CustomProgressBar">
        <CustomProgressBar
          label="Pasii comenzii"
          progress={progress}
          height={6}
          borderRadius={3}
          backgroundColor={roles.innerDivider}
          progressColor={colors.green}
        />
        <VMButton onPress={() => setProgress(value => (value >= 1 ? 0.25 : value + 0.25))}>
          Pasul urmator
        </VMButton>
      </Example>
    </Section>
  );
}

/**
 * The minimum height gives the overlays a parent with an area to cover. Two skeleton cards with
 * their margins take 2 × (150 + 10) = 320, and overflow hides whatever doesn't fit the row.
 */
const styles = StyleSheet.create({
  box: {flex: 1, minHeight: 90, flexDirection: 'row'},
  cards: {flexDirection: 'row', overflow: 'hidden'},
});
