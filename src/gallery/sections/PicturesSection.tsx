/*
 * Lists pictures with their names in three grids: the glyphs of the icon font, the Icons
 * components and the iconsNames images. Each grid is built from the collection itself, so an entry
 * added there shows up here without further change. The same captioned wrapper holds every
 * picture.
 */
import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {iconsNames} from '@/brands/iconsNames';
import {iconFontGlyphs} from '@/components/VMIconFont/glyphMap';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

function Named({name, children}: {name: string; children: ReactNode}) {
  const {roles} = useTheme();
  return (
    <View style={styles.picture}>
      {children}
      <Text style={[styles.name, {color: roles.text}]}>{name}</Text>
    </View>
  );
}

/**
 * The three collections differ in shape. Glyph names sit under properties.name in an array and
 * serve as React keys, so they must not repeat, whereas the keys from Object.entries can't. A
 * value of Icons is a component, bound to the capitalised Drawing because JSX takes a lower-case
 * tag for a built-in element; a value of iconsNames is an image source.
 */
export function PicturesSection() {
  const {colors} = useTheme();
  return (
    <Section>
      <Example title="VMIconFont">
        <View style={styles.pictures}>
          {iconFontGlyphs.icons.map(({properties: {name}}) => (
            <Named key={name} name={name}>
              <VMIconFont name={name} size={24} color={colors.primaryColor} />
            </Named>
          ))}
        </View>
      </Example>
      <Example title="Icons">
        <View style={styles.pictures}>
          {Object.entries(Icons).map(([name, Drawing]) => (
            <Named key={name} name={name}>
              <Drawing />
            </Named>
          ))}
        </View>
      </Example>
      <Example title="iconsNames">
        <View style={styles.pictures}>
          {Object.entries(iconsNames).map(([name, source]) => (
            <Named key={name} name={name}>
              <Image source={source} resizeMode="contain" style={styles.asset} />
            </Named>
          ))}
        </View>
      </Example>
    </Section>
  );
}

/**
 * flex-end lines up the bottom edges of pictures of unequal height, so one-line captions share a
 * level. The maxWidth limits keep a wide asset within the row.
 */
const styles = StyleSheet.create({
  pictures: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16},
  picture: {alignItems: 'center', minWidth: 70, maxWidth: '100%'},
  asset: {maxWidth: '100%'},
  name: {marginTop: 4, fontFamily: fonts.regularFont, fontSize: 10},
});
