import type {ComponentPropsWithRef} from 'react';
import {Text as SystemText} from 'react-native';

import {textScaling} from './fontScaling';

/** The instance behind a ref. */
export type Text = SystemText;

/** A text that keeps its size when the system enlarges texts: the layouts are drawn for one size. */
export function Text(props: ComponentPropsWithRef<typeof SystemText>) {
  return <SystemText {...textScaling} {...props} />;
}
