/*
 * Draws one toast from its options: a title, an optional second text and a left border coloured by
 * kind. Timing, position and hiding are left to the host; a press only runs the toast's own
 * handler.
 */
import {Pressable, StyleSheet} from 'react-native';

import {fonts} from '@/theme/fonts';
import {themeStyles} from '@/theme/palettes';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import type {ToastKind, ToastOptions} from './toast';

/**
 * Typed as a full record, so a new kind of toast doesn't compile until it has a colour here.
 */
const BORDER_COLORS: Record<ToastKind, string> = {
  success: themeStyles.resealedGreen,
  error: themeStyles.primaryColor,
  info: themeStyles.blue,
};

export function ToastCard({toast}: {toast: ToastOptions}) {
  const {roles} = useTheme();
  return (
    <Pressable
      onPress={toast.onPress}
      style={[
        styles.card,
        toast.type === 'success' && styles.successCard,
        {borderLeftColor: BORDER_COLORS[toast.type], backgroundColor: roles.bar},
      ]}
    >
      <Text style={[styles.title, {color: roles.text}]}>{toast.text1}</Text>
      {toast.text2 && (
        <Text numberOfLines={2} style={[styles.text, {color: roles.text}]}>
          {toast.text2}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * The card fills the host's frame up to 400. With the frame's padding of 20 on each side, a window
 * 360 wide gives a card of 320, and one 800 wide a centred card of 400.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 400,
    minHeight: 60,
    borderLeftWidth: 5,
    borderRadius: 6,
    paddingHorizontal: 15,
    paddingVertical: 10,
    justifyContent: 'center',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  successCard: {height: 80},
  title: {fontFamily: fonts.mediumBoldFont, fontSize: 14},
  text: {fontFamily: fonts.regularFont, fontSize: 12, marginTop: 2},
});
