/*
 * Draws the pictures for how an action ended or what it still needs, each on a 240 by 180 canvas
 * from a function that receives the accent colour. Shapes paint in the order written, so the
 * backdrop comes first and later shapes cover earlier ones: the letter sits between the back and
 * the front of its envelope. The warning triangle is painted twice, with a stroke of 22 and then
 * of 12, which leaves a pale outline 5 wide. Strokes of almost no length, such as the one from 136
 * to 136.1, become dots through their round caps.
 */
import {Circle, G, Path, Rect} from 'react-native-svg';

import {brandColors} from '@/brands/brandColors';
import {drawing} from '@/brands/drawing';
import {Backdrop, Badge, Ground, leafPath, paint, Sparkle} from '@/brands/pieces';

/**
 * Shared by the drawings below. 180 by 135 is the canvas at three quarters, so the 4:3 proportion
 * holds. It names no colour, so the accent is whatever `drawing` hands to the function.
 */
const options = {ownSize: [180, 135]} as const;

/** A receipt that tore. */
export const ErrorIcon = drawing(
  [240, 180],
  accent => (
    <>
      <Backdrop accent={accent} />
      <Ground x={120} y={160} width={104} />
      <Path
        d="M84,28H156A8,8 0 0 1 164,36V78L150,88L136,76L120,90L104,76L90,88L76,78V36A8,8 0 0 1 84,28Z"
        fill={paint.paper}
      />
      <Path
        d="M76,96L90,106L104,94L120,108L136,94L150,106L164,96V150L153,143L142,150L131,143L120,150L109,143L98,150L87,143L76,150Z"
        fill={paint.paper}
        transform="translate(4 2) rotate(3 120 120)"
      />
      <Path d="M92,46H148M92,60H128" stroke={paint.line} strokeWidth={6} strokeLinecap="round" />
      <Path d="M98,124H138" stroke={paint.line} strokeWidth={6} strokeLinecap="round" />
      <Badge x={168} y={54} scale={1.25} color={accent} sign="exclamation" />
      <Sparkle x={56} y={62} scale={0.7} color={brandColors.sun} />
    </>
  ),
  options,
);

/**
 * A white tick on a green disc. The paper disc of radius 50 goes under the green one of radius 43,
 * which leaves a ring 7 wide. The tick's farthest point, 141,74, lies about 25 from the centre at
 * 120,88, and half the stroke adds 5, so the tick stays well inside the green. Disc and tick keep
 * their colours whatever the accent is; the accent reaches only the backdrop, one sparkle, one dot
 * and the two short strokes.
 */
export const Success = drawing(
  [240, 180],
  accent => (
    <>
      <Backdrop accent={accent} />
      <Circle cx={120} cy={88} r={50} fill={paint.paper} />
      <Circle cx={120} cy={88} r={43} fill={paint.green} />
      <Path
        d="M100,89L114,103L141,74"
        fill="none"
        stroke={paint.paper}
        strokeWidth={10}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Sparkle x={188} y={46} scale={1.2} color={brandColors.sun} />
      <Sparkle x={54} y={124} scale={0.9} color={brandColors.sun} />
      <Sparkle x={62} y={44} scale={0.6} color={accent} />
      <Circle cx={182} cy={132} r={5} fill={accent} />
      <Circle cx={44} cy={84} r={4} fill={paint.green} />
      <Path d="M196,92L206,98M92,22L96,32" stroke={accent} strokeWidth={5} strokeLinecap="round" />
    </>
  ),
  options,
);

/** A dialog window, for questions, for the blocked app and for a lost connection. */
export const DeleteAccount = drawing(
  [240, 180],
  accent => (
    <>
      <Backdrop accent={accent} />
      <Ground x={116} y={158} width={130} />
      <Rect x={52} y={34} width={126} height={106} rx={11} fill={paint.paper} />
      <Path d="M52,58V45A11,11 0 0 1 63,34H167A11,11 0 0 1 178,45V58Z" fill={accent} />
      <G fill={paint.paper}>
        <Circle cx={66} cy={46} r={3.5} />
        <Circle cx={78} cy={46} r={3.5} />
        <Circle cx={90} cy={46} r={3.5} />
      </G>
      <Path d="M70,78H120M70,94H106M70,110H112" stroke={paint.line} strokeWidth={6} strokeLinecap="round" />
      <Path
        d="M159,83L198,146H120Z"
        fill={brandColors.sun}
        stroke={paint.paper}
        strokeWidth={22}
        strokeLinejoin="round"
      />
      <Path d="M159,83L198,146H120Z" fill={brandColors.sun} stroke={brandColors.sun} strokeWidth={12} strokeLinejoin="round" />
      <Path d="M159,100V122M159,136V136.1" stroke={paint.ink} strokeWidth={8} strokeLinecap="round" />
    </>
  ),
  options,
);

/** The e-mail with which a password is reset. */
export const RecoverPass = drawing(
  [240, 180],
  accent => (
    <>
      <Backdrop accent={accent} />
      <Ground x={116} y={158} width={120} />
      <Path d="M62,70L116,30L170,70V84H62Z" fill={paint.steel} />
      <Rect x={74} y={46} width={84} height={80} rx={6} fill={paint.paper} />
      <Path d="M92,66H140M92,80H122" stroke={paint.line} strokeWidth={6} strokeLinecap="round" />
      <Path d="M62,72L116,112L170,72V138A10,10 0 0 1 160,148H72A10,10 0 0 1 62,138Z" fill={accent} />
      <Path d="M65,145L104,108M167,145L128,108" stroke={paint.paper} strokeOpacity={0.45} strokeWidth={4} strokeLinecap="round" />
      <G transform="translate(170 64)">
        <Circle r={29} fill={paint.paper} />
        <Path d="M-9,-2V-9A9,9 0 0 1 9,-9V-2" fill="none" stroke={paint.steel} strokeWidth={5} />
        <Rect x={-14} y={-3} width={28} height={21} rx={5} fill={brandColors.sun} />
        <Path d="M0,5V10" stroke={paint.ink} strokeWidth={4} strokeLinecap="round" />
      </G>
    </>
  ),
  options,
);

/** A payment card whose time is running. */
export const UnfinishedPayment = drawing(
  [240, 180],
  accent => (
    <>
      <Backdrop accent={accent} />
      <Ground x={114} y={156} width={120} />
      <G transform="rotate(-7 112 92)">
        <Path d={leafPath(50, 50, 126, 84, 18, 8)} fill={accent} />
        <Rect x={50} y={68} width={126} height={15} fill={paint.ink} />
        <Rect x={64} y={98} width={26} height={18} rx={4} fill={brandColors.sun} />
        <Path d="M104,112H142" stroke={paint.paper} strokeOpacity={0.7} strokeWidth={6} strokeLinecap="round" />
      </G>
      <Badge x={174} y={120} scale={1.5} color={brandColors.sun} sign="clock" />
      <Sparkle x={186} y={44} scale={0.8} color={brandColors.sun} />
    </>
  ),
  options,
);
