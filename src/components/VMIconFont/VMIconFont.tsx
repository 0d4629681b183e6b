import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import type {IconsNames} from '@/constants/enums';
import {touchArea} from '@/platform/touchArea';
import {PlainText} from '@/theme/plainElements';
import {sharedStyles} from '@/theme/sharedStyles';

import {iconFontGlyphs} from './glyphMap';

export type GlyphName = (typeof iconFontGlyphs)['icons'][number]['properties']['name'] | IconsNames;

export type VMIconFontProps = {
  name: GlyphName;
  size?: number;
  /** Draws the icon so many times in a row. A listing shows hundreds of stars. */
  repeat?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
  /** For screen readers, with `onPress`: the action, in Romanian. */
  label?: string;
};

const characters = new Map<string, string>(
  iconFontGlyphs.icons.map(({properties}) => [properties.name, String.fromCodePoint(properties.code)]),
);

/** An icon of the icon font. An unknown name leaves an empty space. */
export function VMIconFont({name, size = 20, repeat, color, style, onPress, label}: VMIconFontProps) {
  const glyph = (
    <PlainText
      aria-hidden
      selectable={false}
      style={[
        styles.glyph,
        {width: repeat === undefined ? size : undefined, fontSize: size, lineHeight: size, color},
        style,
      ]}
    >
      {(characters.get(name) ?? '').repeat(repeat ?? 1)}
    </PlainText>
  );
  return onPress ? (
    <Touchable
      label={label}
      testID={`Icon/${name}`}
      {...touchArea(sharedStyles.hitSlop)}
      onPress={() => onPress()}
    >
      {glyph}
    </Touchable>
  ) : (
    glyph
  );
}

const styles = StyleSheet.create({
  glyph: {fontFamily: 'IcoMoon', fontWeight: 'normal', fontStyle: 'normal', textAlign: 'center'},
});
