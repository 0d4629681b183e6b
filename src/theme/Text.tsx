import type {ComponentPropsWithRef} from 'react';
import {Text as SystemText} from 'react-native';

import {textScaling} from './fontScaling';
import type {ColorRole} from './roles';
import {textVariants, type TextVariant} from './textVariants';
import {useTheme} from './useTheme';

/** The instance behind a ref. */
export type Text = SystemText;

const toneRoles = {
  normal: 'text',
  muted: 'mutedText',
  faint: 'faintText',
  link: 'link',
  success: 'success',
  error: 'error',
} as const satisfies Record<string, ColorRole>;

export type TextTone = keyof typeof toneRoles | 'primary';

type SystemTextProps = ComponentPropsWithRef<typeof SystemText>;

export interface TextProps extends SystemTextProps {
  /** Font, size and line height, in the theme's text colour. Leave it out for a part of another text. */
  variant?: TextVariant;
  /** The colour, by the meaning of the text. */
  tone?: TextTone;
  /** For headings. By default the second: the first is the screen's own name. */
  'aria-level'?: number;
}

/** A text that ignores the system's font size, because the layouts are made for one size. */
export function Text({variant, tone, ...given}: TextProps) {
  const isHeading = given.accessibilityRole === 'header' || given.role === 'heading';
  const props = isHeading ? {'aria-level': 2, ...given} : given;
  return variant || tone ? (
    <ThemedText variant={variant} tone={tone} {...props} />
  ) : (
    <SystemText {...textScaling} {...props} />
  );
}

function ThemedText({variant, tone = 'normal', style, ...props}: TextProps) {
  const {colors, roles} = useTheme();
  const color = tone === 'primary' ? colors.primaryColor : roles[toneRoles[tone]];
  return (
    <SystemText {...textScaling} {...props} style={[variant && textVariants[variant], {color}, style]} />
  );
}
