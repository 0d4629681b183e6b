/*
 * Draws one text block as an outer text with a nested text for each run. The outer one sets the
 * base style, the heading size and the alignment; the nested ones add what differs in their run,
 * and runs with an address become links.
 */
import {use} from 'react';
import {StyleSheet, type TextStyle} from 'react-native';

import {TextLink} from '@/components/TextLink/TextLink';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';

import {HtmlLooksContext} from './HtmlLooksContext';
import type {HtmlBlock, TextRun} from './parsedHtml';

/**
 * Indexed by the heading level minus one: level 2 gets 20, with a line height of 26.
 */
const HEADING_SIZES = [22, 20, 18, 16, 14, 14];

export function HtmlText({runs, heading, align}: Extract<HtmlBlock, {kind: 'text'}>) {
  const {text, link, ignoresSizes, onPressLink} = use(HtmlLooksContext);
  const headingSize = heading === undefined ? undefined : HEADING_SIZES[heading - 1];

  return (
    <Text
      accessibilityRole={heading ? 'header' : undefined}
      style={[
        text,
        headingSize !== undefined && {
          fontFamily: fonts.boldFont,
          fontSize: headingSize,
          lineHeight: headingSize * 1.3,
        },
        align && {textAlign: align},
      ]}
    >
      {runs.map(({href, size, ...run}, position) => {
        // Later styles win, so a raised run has size 10 even if the HTML gives it another one.
        const look = [!!size && !ignoresSizes && {fontSize: size, lineHeight: size * 1.5}, ...lookOf(run)];
        return href ? (
          <TextLink key={position} address={href} onPress={() => onPressLink(href)} style={[look, link]}>
            {run.text}
          </TextLink>
        ) : (
          <Text key={position} style={look}>
            {run.text}
          </Text>
        );
      })}
    </Text>
  );
}

/**
 * Bold and italic are font families here, so a run with both needs a third family. Underline wins
 * over struck, because both set the same property.
 */
const lookOf = ({bold, italic, underline, struck, raised}: TextRun): TextStyle[] => [
  ...(italic ? [bold ? styles.boldItalic : styles.italic] : bold ? [styles.bold] : []),
  ...(underline ? [styles.underline] : struck ? [styles.struck] : []),
  ...(raised ? [styles.raised] : []),
];

const styles = StyleSheet.create({
  bold: {fontFamily: fonts.boldFont},
  italic: {fontFamily: fonts.regularItalic},
  boldItalic: {fontFamily: fonts.mediumItalic},
  underline: {textDecorationLine: 'underline'},
  struck: {textDecorationLine: 'line-through'},
  raised: {fontSize: 10},
});
