/*
 * Adds vertical padding of 16 to the shared card frame. `containerStyle` comes later in the list,
 * so a caller can override that padding.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {CardFrame} from './CardFrame';

interface CardProps {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

export const Card = ({children, containerStyle}: CardProps) => (
  <CardFrame style={[styles.card, containerStyle]}>{children}</CardFrame>
);

const styles = StyleSheet.create({card: {paddingVertical: 16}});
