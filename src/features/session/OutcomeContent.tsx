/*
 * Stacks an icon, a title, a message and a button in one centred column. It has no state: the
 * caller supplies the texts and passes the button, with its handler, as children.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface OutcomeContentProps {
  icon: ReactNode;
  title: string;
  message: string;
  /** The button. */
  children: ReactNode;
}

/** The content of a sheet that tells how something has ended. */
export const OutcomeContent = ({icon, title, message, children}: OutcomeContentProps) => (
  <View style={styles.content}>
    {icon}
    <Text variant="title" accessibilityRole="header">
      {title}
    </Text>
    <Text variant="body" style={styles.message}>
      {message}
    </Text>
    {children}
  </View>
);

/**
 * `alignItems` centres the blocks only; `textAlign` is needed as well for a message that wraps
 * onto several lines.
 */
const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: DEFAULT_SIZE, padding: MEDIUM_SIZE},
  message: {marginBottom: 5, textAlign: 'center'},
});
