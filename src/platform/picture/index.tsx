/*
 * Passes the props on to the library's image and narrows its load event to the width and height of
 * the source.
 */
import {Image} from 'expo-image';

import type {PictureProps} from './types';

export type {PictureProps} from './types';

export const Picture = ({onLoad, ...props}: PictureProps) => (
  <Image {...props} onLoad={onLoad && (({source}) => onLoad({width: source.width, height: source.height}))} />
);
