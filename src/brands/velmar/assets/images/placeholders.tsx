/*
 * Draws gray picture frames with a landscape inside, at two sizes that share one outline.
 */
import {Circle, Path, Rect} from 'react-native-svg';

import {drawing} from '@/brands/drawing';

const landscape = 'M30,78L52,50Q55,47 58,50L73,69L80,61Q83,58 86,61L100,78Z';

/** Takes the place of a picture that did not arrive. */
export const ProductImagePlaceholder = drawing(
  [130, 120],
  gray => (
    <>
      <Rect x={21} y={26} width={88} height={66} rx={8} fill="none" stroke={gray} strokeWidth={4} />
      <Circle cx={86} cy={44} r={6} fill={gray} />
      <Path d={landscape} fill={gray} />
    </>
  ),
  {color: '#B4B6BB'},
);

/**
 * The shift by -21 and -16 moves the landscape from x 30–100 to 9–79, inside this smaller frame,
 * which spans 6 to 82.
 */
export const ImagePlaceholder = drawing(
  [88, 88],
  gray => (
    <>
      <Rect x={6} y={14} width={76} height={60} rx={8} fill="none" stroke={gray} strokeWidth={6} />
      <Path d={landscape} transform="translate(-21 -16)" fill={gray} />
    </>
  ),
  {color: '#B4B6BB', ownSize: [25, 25]},
);
