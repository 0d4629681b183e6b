import {useVideoPlayer, VideoView} from 'expo-video';
import {useEffect, useEffectEvent, useRef} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

interface VideoProps {
  address: string;
  isPaused: boolean;
  isFullscreen?: boolean;
  /** The user left the full-screen view. */
  onFullscreenExit?(): void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

export function Video({
  address,
  isPaused,
  isFullscreen = false,
  onFullscreenExit,
  testID,
  style,
}: VideoProps) {
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(address);

  useEffect(() => {
    if (isPaused) {
      player.pause();
    } else {
      player.play();
    }
  }, [player, isPaused]);

  // A browser may refuse the full screen; then the video plays where it stands.
  const enterFullscreen = useEffectEvent(() => view.current?.enterFullscreen().catch(() => undefined));
  useEffect(() => {
    if (isFullscreen) {
      enterFullscreen();
    }
  }, [isFullscreen]);

  return (
    <VideoView
      ref={view}
      player={player}
      // While the video waits, the caller's play button lies over them.
      nativeControls={isFullscreen || !isPaused}
      contentFit="contain"
      onFullscreenExit={onFullscreenExit}
      testID={testID}
      style={style}
    />
  );
}
