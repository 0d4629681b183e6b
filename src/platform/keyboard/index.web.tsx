import type {ReactNode} from 'react';
import {ScrollView} from 'react-native';

import type {KeyboardAwareScrollViewProps} from './types';

// The library has no keyboard events in browsers, which scroll to the focused field themselves.

export const KeyboardProvider = ({children}: {children: ReactNode}) => children;

export const KeyboardAwareScrollView = ({
  enabled: _enabled,
  bottomOffset: _bottomOffset,
  disableScrollOnKeyboardHide: _disableScrollOnKeyboardHide,
  ...scrollViewProps
}: KeyboardAwareScrollViewProps) => <ScrollView {...scrollViewProps} />;
