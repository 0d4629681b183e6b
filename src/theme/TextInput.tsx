import type {ComponentPropsWithRef} from 'react';
import {TextInput as SystemTextInput} from 'react-native';

import {textScaling} from './fontScaling';

/** The instance behind a ref. */
export type TextInput = SystemTextInput;

/** A text input that ignores the system's font size. */
export function TextInput(props: ComponentPropsWithRef<typeof SystemTextInput>) {
  return <SystemTextInput {...textScaling} {...props} />;
}

/** Tells which input has the focus. */
TextInput.State = SystemTextInput.State;
