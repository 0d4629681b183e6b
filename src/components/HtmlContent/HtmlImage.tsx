/*
 * Draws one picture of the parsed HTML, as a link if it has an address. Its size comes from the
 * attributes or, failing that, from the loaded file, and a loading error removes it.
 */
import {Image} from 'expo-image';
import {use, useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {linkProps} from '@/components/TextLink/linkProps';
import {activeOpacity} from '@/theme/scaling';

import {HtmlLooksContext} from './HtmlLooksContext';
import type {HtmlBlock} from './parsedHtml';

/** Has its final size before it is loaded, if the HTML contains the size. Disappears when it can't be loaded. */
export function HtmlImage({source, description, width, height, href}: Extract<HtmlBlock, {kind: 'image'}>) {
  const {onPressLink} = use(HtmlLooksContext);
  // A ratio needs both numbers. With only one of them, the size stays unknown until onLoad.
  const [size, setSize] = useState(width && height ? {width, height} : undefined);
  const [hasFailed, setHasFailed] = useState(false);

  if (hasFailed) {
    return null;
  }
  // A width of 300 and a height of 100 give a ratio of 3 and at most 300 points of width. A size
  // that is already known isn't replaced on load, so the layout doesn't jump.
  const picture = (
    <Image
      source={{uri: source}}
      accessible={!!description}
      accessibilityLabel={description ?? ''}
      contentFit="contain"
      transition={150}
      onLoad={event => setSize(known => known ?? {width: event.source.width, height: event.source.height})}
      onError={() => setHasFailed(true)}
      style={[
        styles.picture,
        size
          ? {maxWidth: width ?? size.width, aspectRatio: size.width / size.height}
          : {maxWidth: width, height: height ?? 160},
      ]}
    />
  );
  return href ? (
    <TouchableOpacity
      {...linkProps(href, () => onPressLink(href))}
      accessibilityLabel={description || href}
      activeOpacity={activeOpacity}
    >
      {picture}
    </TouchableOpacity>
  ) : (
    <View>{picture}</View>
  );
}

const styles = StyleSheet.create({picture: {width: '100%'}});
