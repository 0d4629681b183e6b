/*
 * Shows one video in a square, paused at first beneath a cover with a play icon. A tap on the
 * cover starts the video and removes the cover, which would otherwise take the touches meant for
 * the video. Leaving full screen pauses it and brings the cover back.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {Video} from '@/platform/video';

/** A square video that waits for a tap. */
export function ViewerVideo({address, size}: {address: string; size: number}) {
  // Starts as true on each mount, so a parent can stop the video by changing its key.
  const [isPaused, setIsPaused] = useState(true);
  const square = {width: size, height: size};
  return (
    <View style={square}>
      <Video
        address={address}
        isPaused={isPaused}
        onFullscreenExit={() => setIsPaused(true)}
        style={square}
      />
      {isPaused && (
        <Touchable
          label="Reda videoclipul"
          testID="ImageViewer/Play"
          style={[StyleSheet.absoluteFill, styles.cover]}
          onPress={() => setIsPaused(false)}
        >
          <VMIcon name={iconsNames.playVideo} customStyles={styles.playIcon} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {alignItems: 'center', justifyContent: 'center'},
  playIcon: {width: 60, height: 60, opacity: 0.7},
});
