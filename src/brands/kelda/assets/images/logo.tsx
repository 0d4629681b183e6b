/*
 * Draws the Kelda name on a price tag, and its first letter as a separate mark. Logo is a complete
 * drawing, while KeldaMark returns a bare path that needs an Svg around it.
 */
import {G, Path} from 'react-native-svg';

import {drawing} from '@/brands/drawing';

const RED = '#E7000B';

/**
 * Centre lines rather than outlines: the letters get their body from the stroke, 10 units wide and
 * 10.5 after the group's scale.
 */
const letters =
  'M8,5V49M8,36L26,18M15,30L28,49M38,34H62A12,14 0 1 0 58,44M75,5V49M112,5V49M112,34A12,14 0 1 1 88,34A12,14 0 1 1 112,34' +
  'M149,20V49M149,34A12,14 0 1 1 125,34A12,14 0 1 1 149,34';

/** A price tag that carries the name. */
export const Logo = drawing(
  [190, 119],
  tag => (
    <>
      <Path
        fillRule="evenodd"
        d="M16,0H154Q161,0 166,5L185,24Q190,29 190,36V103A16,16 0 0 1 174,119H16A16,16 0 0 1 0,103V16A16,16 0 0 1 16,0ZM163,20A7,7 0 1 0 163,34A7,7 0 1 0 163,20Z"
        fill={tag}
      />
      <G transform="translate(12.5 33) scale(1.05)">
        <Path d={letters} fill="none" stroke="#FFFFFF" strokeWidth={10} strokeLinecap="round" strokeLinejoin="round" />
      </G>
    </>
  ),
  {color: RED},
);

/** The first letter alone, for a square of 100. */
export function KeldaMark({letter}: {letter: string}) {
  return (
    <Path
      d="M34,24V76M34,58L62,34M46,50L66,76"
      fill="none"
      stroke={letter}
      strokeWidth={14}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  );
}
