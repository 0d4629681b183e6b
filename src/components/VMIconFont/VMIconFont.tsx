import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';

import type {IconsNames} from '@/constants/enums';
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
  const pressable = onPress && {
    accessibilityRole: 'button' as const,
    accessibilityLabel: `Icon/${name}`,
    testID: `Icon/${name}`,
    onPress: () => onPress(),
  };
  return (
    <Text
      aria-hidden={!onPress}
      selectable={false}
      {...pressable}
      style={[styles.glyph, {width: size, fontSize: size, lineHeight: size, color}, style]}
    >
      {characters.get(name) ?? ''}
    </Text>
  );
}

const styles = StyleSheet.create({
  glyph: {fontFamily: 'IcoMoon', fontWeight: 'normal', fontStyle: 'normal', textAlign: 'center'},
});
