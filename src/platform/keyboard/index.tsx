// Must be a .tsx file like the browser's: a browser build would prefer "index.ts" to "index.web.tsx".
import type {ComponentType} from 'react';
import {KeyboardAwareScrollView as LibraryScrollView} from 'react-native-keyboard-controller';

import type {KeyboardAwareScrollViewProps} from './types';

export {KeyboardProvider} from 'react-native-keyboard-controller';

/** Scrolls the focused field above the keyboard. */
export const KeyboardAwareScrollView = LibraryScrollView as ComponentType<KeyboardAwareScrollViewProps>;
