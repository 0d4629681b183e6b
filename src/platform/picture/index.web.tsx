import {Image} from 'expo-image';
import {StyleSheet, View, type ViewStyle} from 'react-native';

import type {PictureProps} from './types';

export type {PictureProps} from './types';

function show(picture: HTMLImageElement) {
  picture.style.opacity = '1';
}

/** One that the browser holds already is there at once. */
function showLoaded(picture: HTMLImageElement | null) {
  if (picture?.complete && picture.naturalWidth > 0) {
    picture.style.transitionDuration = '0s';
    show(picture);
  }
}

/**
 * The browser's own picture. The library would draw each one four times over, which a listing of many products
 * can't afford while it is flung.
 */
export function Picture(props: PictureProps) {
  const {
    source,
    contentFit = 'cover',
    transition = 0,
    priority,
    accessibilityLabel,
    testID,
    style,
    onError,
  } = props;
  if (typeof source === 'number') {
    return <Image {...props} />;
  }
  return (
    <View testID={testID} style={[styles.frame, style as ViewStyle]}>
      <img
        key={source.uri}
        ref={showLoaded}
        src={source.uri}
        alt={accessibilityLabel}
        draggable={false}
        loading={priority === 'high' ? 'eager' : 'lazy'}
        fetchPriority={priority === 'high' ? 'high' : 'auto'}
        decoding="async"
        onLoad={({currentTarget}) => show(currentTarget)}
        onError={onError}
        style={{...picture, objectFit: contentFit, transition: `opacity ${transition}ms`}}
      />
    </View>
  );
}

const picture = {position: 'absolute', inset: 0, width: '100%', height: '100%', opacity: 0} as const;

const styles = StyleSheet.create({frame: {overflow: 'hidden'}});
