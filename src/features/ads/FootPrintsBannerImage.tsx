/*
 * Draws an ad's picture at the given width; its height is that of the parent, which must have one.
 */
import {StyleSheet} from 'react-native';

import {Picture} from '@/platform/picture';

export function FootPrintsBannerImage({uri, width}: {uri: string; width: number}) {
  return (
    <Picture source={{uri}} recyclingKey={uri} accessibilityLabel="" style={[styles.picture, {width}]} />
  );
}

const styles = StyleSheet.create({picture: {height: '100%', borderRadius: 8}});
