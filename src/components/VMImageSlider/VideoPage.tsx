/*
 * Shows one video of the gallery under a button that fills the same area. It keeps no state: the
 * parent decides about pausing and fullscreen, and hears of presses and of leaving fullscreen
 * through the callbacks.
 */
import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {Video} from '@/platform/video';
import {getBannerUri} from '@/utils/images';

interface VideoPageProps {
  file: string;
  size: {width: number; height: number};
  isPaused: boolean;
  isFullscreen: boolean;
  onPress: () => void;
  /**
   * The parent has to clear isFullscreen here, or the prop would still ask for fullscreen.
   */
  onFullscreenExit: () => void;
}

export function VideoPage({file, size, isPaused, isFullscreen, onPress, onFullscreenExit}: VideoPageProps) {
  // The button follows the video, so it lies on top and receives the taps.
  return (
    <View style={size}>
      <Video
        address={getBannerUri(file)}
        isPaused={isPaused}
        isFullscreen={isFullscreen}
        onFullscreenExit={onFullscreenExit}
        style={size}
      />
      <Touchable
        label="Reda videoclipul"
        testID="Product/PlayVideo"
        style={[StyleSheet.absoluteFill, styles.cover]}
        onPress={onPress}
      >
        <VMIcon name={iconsNames.playVideo} customStyles={styles.playIcon} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {alignItems: 'center', justifyContent: 'center'},
  playIcon: {width: 60, height: 60, opacity: 0.7},
});
