import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** A plain text beside a component. */
export function Note({children}: {children: ReactNode}) {
  const {colors} = useTheme();
  return <Text style={[styles.note, {color: colors.textColor}]}>{children}</Text>;
}

const styles = StyleSheet.create({note: {fontFamily: fonts.regularFont, fontSize: 14}});
