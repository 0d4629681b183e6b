/*
 * Draws the welcome pictures, composing shared pieces over a backdrop and colouring them with the
 * accent the function receives and a fixed yellow. Shapes paint in the order written, so the
 * backdrop stays first and the sparkles lie on top. Children of a phone or bag use coordinates
 * around zero instead of canvas coordinates: the first phone's screen content runs from -50 to 56
 * vertically. Tilted tags sit in a group that translates and then rotates, which turns each tag
 * about its own origin. The delivery track is a full gray line with a shorter accent line over it,
 * so that part must come second.
 */
import {Circle, G, Path, Rect} from 'react-native-svg';

import {brandColors} from '@/brands/brandColors';
import {drawing} from '@/brands/drawing';
import {
  Backdrop,
  Badge,
  Bag,
  Ground,
  Headphones,
  Heart,
  paint,
  Parcel,
  Phone,
  PriceTag,
  Sparkle,
  Television,
  Washer,
} from '@/brands/pieces';

/**
 * Read once when the module loads and shared by all the drawings here, so it does not vary with
 * the accent.
 */
const {sun} = brandColors;

/**
 * The only drawing here on a 240 by 180 canvas, and the only one with a size of its own: 200 by
 * 150, the same 4:3 proportion. It gives the backdrop no width or height, whereas the 265 by 240
 * drawings pass theirs; a change of canvas size there has to be repeated on the backdrop. The tick
 * is a child of the bag, with negative y values that lie above the bag's origin.
 */
export const Welcome = drawing(
  [240, 180],
  accent => (
    <>
      <Backdrop accent={accent} />
      <Ground x={120} y={157} width={140} />
      <Bag x={104} y={156} scale={1.35} color={accent}>
        <Path d="M-15,-28L-4,-14L16,-38" fill="none" stroke={sun} strokeWidth={8} strokeLinecap="round" strokeLinejoin="round" />
      </Bag>
      <Parcel x={168} y={156} scale={0.85} tape={accent} />
      <Sparkle x={182} y={60} color={sun} />
      <Sparkle x={52} y={52} scale={0.7} color={accent} />
    </>
  ),
  {ownSize: [200, 150]},
);

/** The promotions, in the shopper's hand. */
export const WelcomeFirst = drawing([265, 240], accent => (
  <>
    <Backdrop accent={accent} width={265} height={240} />
    <Ground x={132} y={217} width={150} />
    <Phone x={132} y={118} scale={1.32}>
      <Rect x={-27} y={-50} width={54} height={36} rx={5} fill={accent} />
      <Path d="M-19,-38H-2M-19,-28H-8" stroke={paint.paper} strokeWidth={5} strokeLinecap="round" />
      <Circle cx={14} cy={-32} r={9} fill={sun} />
      <Rect x={-27} y={-8} width={25} height={32} rx={4} fill={paint.shade} />
      <Rect x={2} y={-8} width={25} height={32} rx={4} fill={paint.shade} />
      <Path d="M-24,31H-8M5,31H21" stroke={paint.line} strokeWidth={4} strokeLinecap="round" />
      <Rect x={-27} y={42} width={54} height={14} rx={5} fill={accent} />
    </Phone>
    <G transform="translate(66 84) rotate(-16)">
      <PriceTag scale={1.25} color={sun} sign={paint.ink} />
    </G>
    <G transform="translate(206 142) rotate(14)">
      <PriceTag scale={1.35} color={accent} />
    </G>
    <Sparkle x={204} y={58} scale={1.2} color={sun} />
    <Sparkle x={52} y={154} scale={0.8} color={accent} />
  </>
));

/** Something of everything on two shelves. */
export const WelcomeSecond = drawing([265, 240], accent => (
  <>
    <Backdrop accent={accent} width={265} height={240} />
    <Path d="M44,118H222M44,208H222" stroke={paint.steel} strokeWidth={7} strokeLinecap="round" />
    <Television x={102} y={114} scale={1.1} accent={accent} />
    <Phone x={186} y={80} scale={0.46}>
      <Rect x={-33} y={-65} width={66} height={130} rx={7} fill={sun} />
      <Circle r={16} fill={paint.paper} />
    </Phone>
    <Washer x={82} y={204} accent={accent} />
    <Headphones x={141} y={176} color={accent} />
    <Parcel x={192} y={204} scale={0.72} tape={accent} />
    <Sparkle x={214} y={42} color={sun} />
    <Sparkle x={38} y={74} scale={0.7} color={accent} />
  </>
));

/** An order on its way, followed from the phone. */
export const WelcomeThird = drawing([265, 240], accent => (
  <>
    <Backdrop accent={accent} width={265} height={240} />
    <Ground x={138} y={217} width={170} />
    <Phone x={98} y={118} scale={1.32}>
      <Path d="M-15,-38V28" stroke={paint.line} strokeWidth={4} strokeLinecap="round" />
      <Path d="M-15,-38V-4" stroke={accent} strokeWidth={4} strokeLinecap="round" />
      <Circle cx={-15} cy={-38} r={7} fill={accent} />
      <Circle cx={-15} cy={-5} r={7} fill={accent} />
      <Circle cx={-15} cy={28} r={7} fill={paint.line} />
      <Path d="M0,-38H22M0,-5H18M0,28H22" stroke={paint.line} strokeWidth={6} strokeLinecap="round" />
    </Phone>
    <Parcel x={190} y={214} scale={1.18} tape={accent} />
    <Badge x={190} y={112} scale={1.3} color={paint.green} sign="check" />
    <Sparkle x={222} y={70} color={sun} />
    <Heart x={176} y={58} scale={0.5} turn={12} color={accent} />
  </>
));
