import {StyleSheet, View, type ViewStyle} from 'react-native';

import type {PictureProps} from './types';

export type {PictureProps} from './types';

function show(picture: HTMLImageElement) {
  picture.style.opacity = '1';
}

/** An image from the browser's cache doesn't fade in. */
function showCached(picture: HTMLImageElement | null) {
  if (picture?.complete && picture.naturalWidth > 0) {
    picture.style.transitionDuration = '0s';
    show(picture);
  }
}

/** A plain <img>: the library renders four elements for each image, which makes long listings stutter while scrolling. */
export function Picture({
  source,
  contentFit = 'cover',
  transition = 0,
  priority,
  accessibilityLabel,
  testID,
  style,
  onLoad,
  onError,
}: PictureProps) {
  // Here Metro gives the app's own images an address too.
  const {uri} = source as {uri?: string};
  return (
    <View testID={testID} style={[styles.frame, style as ViewStyle]}>
      <img
        key={uri}
        ref={showCached}
        src={uri}
        alt={accessibilityLabel}
        draggable={false}
        loading={priority === 'high' ? 'eager' : 'lazy'}
        fetchPriority={priority === 'high' ? 'high' : 'auto'}
        decoding="async"
        onLoad={({currentTarget}) => {
          show(currentTarget);
          onLoad?.({width: currentTarget.naturalWidth, height: currentTarget.naturalHeight});
        }}
        onError={onError}
        style={{...picture, objectFit: contentFit, transition: `opacity ${transition}ms`}}
      />
    </View>
  );
}

const picture = {position: 'absolute', inset: 0, width: '100%', height: '100%', opacity: 0} as const;

const styles = StyleSheet.create({frame: {overflow: 'hidden'}});
