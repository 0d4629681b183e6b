/*
 * Shows a form's messages in tinted boxes: backend errors as HTML, plain hints, and the time left
 * for an SMS code. The exported components pick a look and a text style, and the shared `Notice`
 * draws the box around them. The error and time variants render nothing when they have nothing to
 * tell, so a form can mount them unconditionally.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {toastColors} from '@/theme/palettes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {remainingTime} from '../smsCode/remainingTime';

/**
 * The keys double as the type of the `look` prop, so an entry added here is accepted by `Notice`
 * at once.
 */
const looks = {
  error: {borderColor: toastColors.errorBorder, backgroundColor: '#FFF1F1'},
  info: {borderColor: toastColors.infoBorder, backgroundColor: toastColors.infoBackground},
};

/** A tinted box. Its colours are the same in dark mode. */
function Notice({look, children}: {look: keyof typeof looks; children: ReactNode}) {
  // On Android a screen reader announces a changed error by itself. Info boxes stay silent,
  // otherwise the countdown would be read out at every tick.
  return (
    <View accessibilityLiveRegion={look === 'error' ? 'polite' : 'none'} style={[styles.box, looks[look]]}>
      {children}
    </View>
  );
}

/** An error message from the backend, which may contain links. */
export function ErrorNotice({html, testID}: {html: string; testID?: string}) {
  // The box stays light in dark mode, so its text takes the light palette too; the current theme's
  // text colour could be unreadable on it.
  const {lightColors} = useTheme();
  // An empty string means no error, as in the initial state of `useCodeStage`.
  if (!html) {
    return null;
  }
  return (
    <Notice look="error">
      <View testID={testID}>
        <HtmlContent
          html={html}
          isMessage
          textStyle={{color: lightColors.textColor}}
          linkStyle={[styles.link, {color: lightColors.primaryColor}]}
        />
      </View>
    </Notice>
  );
}

export function InfoNotice({text}: {text: string}) {
  const {lightColors} = useTheme();
  return (
    <Notice look="info">
      <Text variant="caption" style={{color: lightColors.textColor}}>
        {text}
      </Text>
    </Notice>
  );
}

/** The remaining validity of the SMS code, from `useCodeCountdown`. */
export function TimeNotice({secondsLeft}: {secondsLeft: number | undefined}) {
  const {lightColors} = useTheme();
  if (secondsLeft === undefined) {
    return null;
  }
  // With 299 seconds left, the text ends in "4 minute si 59 de secunde".
  return (
    <Notice look="info">
      <Text variant="body" style={{color: lightColors.textColor}}>
        Codul SMS expira in: <Text style={styles.time}>{remainingTime(secondsLeft)}</Text>
      </Text>
    </Notice>
  );
}

const styles = StyleSheet.create({
  box: {marginBottom: DEFAULT_SIZE, padding: SMALL_SIZE, borderWidth: 1, ...leafCorners},
  link: {fontFamily: fonts.mediumBoldFont, textDecorationLine: 'none'},
  time: {fontFamily: fonts.boldFont},
});
