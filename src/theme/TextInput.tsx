import type {ComponentPropsWithRef} from 'react';
import {TextInput as SystemTextInput} from 'react-native';

import {textScaling} from './fontScaling';

/** The instance behind a ref. */
export type TextInput = SystemTextInput;

/** A field that keeps its text's size when the system enlarges texts. */
export function TextInput(props: ComponentPropsWithRef<typeof SystemTextInput>) {
  return <SystemTextInput {...textScaling} {...props} />;
}

/** Which field has the keyboard. */
TextInput.State = SystemTextInput.State;
