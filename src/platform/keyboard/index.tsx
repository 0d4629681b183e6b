// Named like the browser's side: a browser build would take "index.ts" before "index.web.tsx".
import type {ComponentType} from 'react';
import {KeyboardAwareScrollView as LibraryScrollView} from 'react-native-keyboard-controller';

import type {KeyboardAwareScrollViewProps} from './types';

export {KeyboardProvider} from 'react-native-keyboard-controller';

/** Scrolls the focused field above the keyboard. */
export const KeyboardAwareScrollView = LibraryScrollView as ComponentType<KeyboardAwareScrollViewProps>;
