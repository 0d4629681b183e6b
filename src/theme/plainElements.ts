import type {ComponentType} from 'react';
import {View, type ViewProps} from 'react-native';

import {Text, type TextProps} from './Text';

export type PlainViewProps = Pick<
  ViewProps,
  'style' | 'testID' | 'accessible' | 'role' | 'aria-label' | 'children'
>;
export type PlainTextProps = Pick<TextProps, 'style' | 'testID' | 'aria-hidden' | 'selectable' | 'children'>;

/**
 * Views and texts without presses, layout events and refs. In browsers they render much faster, which matters in lists
 * with hundreds of them.
 */
export const PlainView: ComponentType<PlainViewProps> = View;
/** A single text: not for a part of another one. */
export const PlainText: ComponentType<PlainTextProps> = Text;
