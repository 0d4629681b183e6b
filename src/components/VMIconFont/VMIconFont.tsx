import {type StyleProp, StyleSheet, type TextStyle, TouchableOpacity} from 'react-native';

import type {IconsNames} from '@/constants/enums';
import {touchArea} from '@/platform/touchArea';
import {activeOpacity} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';

import {iconFontGlyphs} from './glyphMap';

export type GlyphName = (typeof iconFontGlyphs)['icons'][number]['properties']['name'] | IconsNames;

export type VMIconFontProps = {
  name: GlyphName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
};

const characters = new Map<string, string>(
  iconFontGlyphs.icons.map(({properties}) => [properties.name, String.fromCodePoint(properties.code)]),
);

/** One glyph of the icon font. A name that the font lacks leaves its room empty. */
export function VMIconFont({name, size = 20, color, style, onPress}: VMIconFontProps) {
  const glyph = (
    <Text
      aria-hidden
      selectable={false}
      style={[styles.glyph, {width: size, fontSize: size, lineHeight: size, color}, style]}
    >
      {characters.get(name) ?? ''}
    </Text>
  );
  return onPress ? (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`Icon/${name}`}
      testID={`Icon/${name}`}
      activeOpacity={activeOpacity}
      {...touchArea(sharedStyles.hitSlop)}
      onPress={() => onPress()}
    >
      {glyph}
    </TouchableOpacity>
  ) : (
    glyph
  );
}

const styles = StyleSheet.create({
  glyph: {fontFamily: 'IcoMoon', fontWeight: 'normal', fontStyle: 'normal', textAlign: 'center'},
});
