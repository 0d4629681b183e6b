import type {ComponentType} from 'react';
import {View, type ViewProps} from 'react-native';

import {Text, type TextProps} from './Text';

export type PlainViewProps = Pick<ViewProps, 'style' | 'testID' | 'accessible' | 'children'>;
export type PlainTextProps = Pick<TextProps, 'style' | 'testID' | 'aria-hidden' | 'selectable' | 'children'>;

/**
 * Boxes and texts that hear nothing: no presses, no layout events, no refs. In a browser they cost a fraction of the
 * others, which counts where a list draws hundreds of them while it is scrolled.
 */
export const PlainView: ComponentType<PlainViewProps> = View;
/** A single text: not for a part of another one. */
export const PlainText: ComponentType<PlainTextProps> = Text;
