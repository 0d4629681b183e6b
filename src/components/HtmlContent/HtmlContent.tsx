import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import {View} from 'react-native';

import {buildSettings} from '@/config/buildSettings';
import {fonts} from '@/theme/fonts';
import {useTheme} from '@/theme/useTheme';

import {followLink} from './followLink';
import {HtmlBlocks} from './HtmlBlocks';
import {type HtmlLooks, HtmlLooksContext} from './HtmlLooksContext';
import {parseHtml} from './parseHtml';
import {toPlainMessage} from './toPlainMessage';

export interface HtmlContentProps {
  html: string | null | undefined;
  /** For messages: keeps only texts, line breaks, bold text and links. */
  isMessage?: boolean;
  /** Draws all texts in the same size, whatever the HTML says. */
  ignoresSizes?: boolean;
  /** Called with an absolute web, mail or phone address. By default the shop's pages open in the app. */
  onPressLink?: (address: string) => void;
  textStyle?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Renders HTML of the backend with the app's own components. Scripts and frames are ignored, and so are all styles but
 * the size and the alignment of texts.
 */
export function HtmlContent({
  html,
  isMessage = false,
  ignoresSizes = false,
  onPressLink = followLink,
  textStyle,
  linkStyle,
  style,
}: HtmlContentProps) {
  const {roles} = useTheme();
  const blocks = parseHtml(html ?? '', buildSettings.BASE_URL);

  if (blocks.length === 0) {
    return null;
  }
  const looks: HtmlLooks = {
    text: [{color: roles.text, fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 21}, textStyle],
    link: [{color: roles.link, textDecorationLine: 'underline'}, linkStyle],
    ignoresSizes,
    onPressLink,
  };
  return (
    <HtmlLooksContext value={looks}>
      <View style={style}>
        <HtmlBlocks blocks={isMessage ? toPlainMessage(blocks) : blocks} />
      </View>
    </HtmlLooksContext>
  );
}
