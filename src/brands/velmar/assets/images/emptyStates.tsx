/*
 * Draws the Velmar pictures for an empty cart, for favourites and for a list without entries. Each
 * one layers Backdrop, Ground, its objects and the sparkles, from back to front. The accent
 * follows the reader's fill or the theme, while the sun colour is fixed by the edition. The white
 * rim of the heart in EmptyFavorite is a second heart behind it, at scale 1.42 against 1.2, so
 * both need the same place and turn. The Kelda table replaces Empty and EmptyFavorite but keeps
 * EmptyList, which therefore has to look right in both editions' colours.
 */
import {Circle, G, Path, Rect} from 'react-native-svg';

import {brandColors} from '@/brands/brandColors';
import {drawing} from '@/brands/drawing';
import {Backdrop, Ground, Heart, paint, Sparkle} from '@/brands/pieces';

/**
 * Shared by the drawings below. The size keeps the 4 to 3 shape of their sheets of 240 by 180, so
 * a sheet unit is 5/6 of a unit on the screen, and a reader who gives just a width of 100 gets a
 * height of 75. No color is set, which lets the theme's accent through. Without as const the size
 * would be a plain number array, which doesn't fit the pair that drawing expects.
 */
const options = {ownSize: [200, 150]} as const;

/** An empty shopping cart; dashed outlines stand where products could lie. */
export const Empty = drawing(
  [240, 180],
  accent => (
    <>
      <Backdrop accent={accent} />
      <Ground x={126} y={158} width={120} />
      <G fill="none" stroke={paint.steel} strokeWidth={3} strokeDasharray="6 6" strokeLinecap="round">
        <Rect x={96} y={32} width={32} height={32} rx={5} />
        <Circle cx={156} cy={47} r={16} />
      </G>
      <Path
        d="M48,50H62Q66,50 67,54L83,118Q85,126 93,126H166"
        fill="none"
        stroke={paint.steel}
        strokeWidth={7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M74,76H184Q190,76 188.5,82L181,107Q180,111 176,111H82Z" fill={accent} stroke={accent} strokeWidth={5} strokeLinejoin="round" />
      <Path d="M104,86L108,102M130,86V102M156,86L152,102" stroke={paint.paper} strokeOpacity={0.55} strokeWidth={5} strokeLinecap="round" />
      {[99, 158].map(x => (
        <G key={x}>
          <Circle cx={x} cy={145} r={11} fill={paint.steel} />
          <Circle cx={x} cy={145} r={4.5} fill={paint.paper} />
        </G>
      ))}
      <Sparkle x={198} y={42} color={brandColors.sun} />
      <Sparkle x={74} y={34} scale={0.6} color={accent} />
    </>
  ),
  options,
);

/** A product card with an empty heart. */
export const EmptyFavorite = drawing(
  [240, 180],
  accent => (
    <>
      <Backdrop accent={accent} />
      <Ground x={120} y={160} width={110} />
      <G transform="translate(88 96) rotate(-9)">
        <Rect x={-36} y={-50} width={72} height={100} rx={9} fill={paint.line} />
      </G>
      <G transform="translate(122 92) rotate(4)">
        <Rect x={-40} y={-56} width={80} height={112} rx={10} fill={paint.paper} />
        <Rect x={-31} y={-47} width={62} height={56} rx={6} fill={paint.shade} />
        <Path d="M-29,22H18M-29,34H2" stroke={paint.line} strokeWidth={6} strokeLinecap="round" />
      </G>
      <Heart x={160} y={66} scale={1.42} turn={10} color={paint.paper} />
      <Heart x={160} y={66} scale={1.2} turn={10} color={accent} />
      <Sparkle x={196} y={112} scale={0.9} color={brandColors.sun} />
      <Sparkle x={58} y={36} scale={0.7} color={accent} />
    </>
  ),
  options,
);

/** A list without an entry under a magnifying glass. */
export const EmptyList = drawing(
  [240, 180],
  accent => (
    <>
      <Backdrop accent={accent} />
      <Ground x={116} y={160} width={110} />
      <Rect x={68} y={26} width={92} height={122} rx={11} fill={paint.paper} />
      <Path d="M104,52H142M104,74H142M104,96H124" stroke={paint.line} strokeWidth={6} strokeLinecap="round" />
      <Path d="M84,52H85M84,74H85M84,96H85" stroke={accent} strokeWidth={9} strokeLinecap="round" />
      <Path d="M170,128L188,147" stroke={accent} strokeWidth={13} strokeLinecap="round" />
      <Circle cx={152} cy={109} r={26} fill={paint.paper} stroke={accent} strokeWidth={8} />
      <Path d="M138,106A15,15 0 0 1 150,94.5" fill="none" stroke={paint.line} strokeWidth={5} strokeLinecap="round" />
      <Sparkle x={190} y={50} color={brandColors.sun} />
      <Sparkle x={50} y={74} scale={0.6} color={accent} />
    </>
  ),
  options,
);
