import type {ComponentPropsWithRef} from 'react';
import {Platform, TextInput as SystemTextInput, type TextStyle} from 'react-native';

import {textScaling} from './fontScaling';

/** The instance behind a ref. */
export type TextInput = SystemTextInput;

/** Safari on iPhones zooms in on a focused field whose font is smaller, and doesn't zoom out again. */
export const fieldFont = Platform.OS === 'web' && {fontSize: 16};

// Browsers would cut a long placeholder off in the middle of a letter. React Native has no name for this style.
const ending = Platform.OS === 'web' && ({textOverflow: 'ellipsis'} as TextStyle);

/** A text input that ignores the system's font size. */
export function TextInput(props: ComponentPropsWithRef<typeof SystemTextInput>) {
  return <SystemTextInput {...textScaling} {...props} style={[ending, props.style, fieldFont]} />;
}

/** Tells which input has the focus. */
TextInput.State = SystemTextInput.State;
