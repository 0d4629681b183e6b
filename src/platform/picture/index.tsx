import {Image} from 'expo-image';

import type {PictureProps} from './types';

export type {PictureProps} from './types';

export const Picture = (props: PictureProps) => <Image {...props} />;
