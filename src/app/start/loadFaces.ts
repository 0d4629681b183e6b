import {loadAsync} from 'expo-font';

import {fontFaces, italicFaces} from '@/theme/fontFaces';

/** Phones read the fonts from their storage, at once. */
export const loadFaces = (): Promise<void> => loadAsync({...fontFaces, ...italicFaces});
