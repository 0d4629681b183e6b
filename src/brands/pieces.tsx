/*
 * Supplies the shapes that the illustrations place on their sheets. Most pieces are drawn around
 * their own origin and then moved, turned and sized by the transform that at() builds; Backdrop
 * and Ground take sheet coordinates directly. Parcel, Bag, Television and Washer have their origin
 * at the middle of the bottom edge, so y is the floor they stand on, while the others have it at
 * or near their centre. Children of Phone and Bag use the coordinates of their piece and are
 * painted last.
 */
import type {ReactNode} from 'react';
import {Circle, Ellipse, G, Path, Rect} from 'react-native-svg';

// What the illustrations are put together from. The colours hold on white and on the dark background alike.

export const paint = {
  paper: '#FFFFFF',
  shade: '#E6E8EE',
  line: '#C9CDD6',
  steel: '#8B909E',
  ink: '#33313B',
  green: '#24A148',
};

type Place = {x?: number; y?: number; scale?: number; turn?: number};

function at({x = 0, y = 0, scale = 1, turn = 0}: Place): string {
  // SVG applies these from right to left: size, then turn, then move. So x and y stay in sheet
  // units whatever the scale: a Sparkle at (50, 112) with scale 0.9 has its upper tip, drawn at
  // (0, -10), at (50, 103). The turn is in degrees, clockwise.
  return `translate(${x} ${y}) rotate(${turn}) scale(${scale})`;
}

/** The house shape: a plate with two opposite corners round. */
export function leafPath(
  x: number,
  y: number,
  width: number,
  height: number,
  round: number,
  tight = 0,
): string {
  const right = x + width;
  const bottom = y + height;
  // Runs clockwise from the upper left. The upper right and lower left corners get round, the
  // other two get tight, and a tight of 0 leaves them square. The bag's (-36, -66, 72, 66, 16, 4)
  // starts at (-32, -66), goes right to 20 and curves to (36, -50). Round and tight together
  // mustn't exceed the width or the height, or an edge would run backwards.
  return (
    `M${x + tight},${y}H${right - round}A${round},${round} 0 0 1 ${right},${y + round}V${bottom - tight}` +
    `A${tight},${tight} 0 0 1 ${right - tight},${bottom}H${x + round}A${round},${round} 0 0 1 ${x},${bottom - round}` +
    `V${y + tight}A${tight},${tight} 0 0 1 ${x + tight},${y}Z`
  );
}

export function Backdrop({
  accent,
  width = 240,
  height = 180,
}: {
  accent: string;
  width?: number;
  height?: number;
}) {
  // On the usual sheet of 240 by 180 this is 21.6, so the plate is 196.8 wide and reaches from 8
  // down to 164, with round corners of 68.4.
  const side = width * 0.09;
  const path = leafPath(side, 8, width - 2 * side, height - 24, height * 0.38, 14);
  // Nearly transparent, so the screen's own background shows through and the plate suits light and
  // dark.
  return <Path d={path} fill={accent} fillOpacity={0.11} />;
}

export function Ground({x, y, width}: {x: number; y: number; width: number}) {
  // A shadow 13 times as wide as it is high. Its centre is at y, so a piece standing at the same y
  // has its foot in the middle of it.
  return <Ellipse cx={x} cy={y} rx={width / 2} ry={width / 26} fill={paint.ink} fillOpacity={0.16} />;
}

export function Sparkle({color, ...place}: Place & {color: string}) {
  // Four tips 10 units from the centre; the control points at 1.6 pull the sides inwards, which
  // makes the points sharp.
  return (
    <Path
      transform={at(place)}
      d="M0,-10Q1.6,-1.6 10,0Q1.6,1.6 0,10Q-1.6,1.6 -10,0Q-1.6,-1.6 0,-10Z"
      fill={color}
    />
  );
}

export function Heart({color, ...place}: Place & {color: string}) {
  // About 52 wide and 44 high, with the lower point at y = 22.
  return (
    <Path
      transform={at(place)}
      d="M0,22C-8,16 -26,4 -26,-9C-26,-17 -20,-22 -13,-22C-7,-22 -2,-19 0,-14C2,-19 7,-22 13,-22C20,-22 26,-17 26,-9C26,4 8,16 0,22Z"
      fill={color}
    />
  );
}

/** A round mark with a white sign in it, 36 wide. */
export function Badge({color, sign, ...place}: Place & {color: string; sign: keyof typeof signs}) {
  // The white disc reaches 3 units beyond the coloured one and sets the badge off from whatever
  // lies behind it.
  return (
    <G transform={at(place)}>
      <Circle r={21} fill={paint.paper} />
      <Circle r={18} fill={color} />
      <Path
        d={signs[sign]}
        fill="none"
        stroke={paint.paper}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
}

const signs = {
  check: 'M-8,0.5L-2.5,6L8,-5.5',
  cross: 'M-6,-6L6,6M6,-6L-6,6',
  exclamation: 'M0,-9V2M0,8.5V8.6',
  clock: 'M0,-9V0.5L6,4.5',
  percent: 'M-6,7L6,-7M-6,-6V-5.9M6,6V6.1',
  heart: 'M0,7C-4,4 -8,1 -8,-3A4,4 0 0 1 0,-4A4,4 0 0 1 8,-3C8,1 4,4 0,7Z',
};

/** An upright phone of 76 by 140 around its centre; its screen holds the children. */
export function Phone({children, ...place}: Place & {children?: ReactNode}) {
  // Children aren't clipped, so they have to stay within the white screen, 33 units to either side
  // of the centre and 65 above and below it.
  return (
    <G transform={at(place)}>
      <Rect x={-40} y={-72} width={80} height={144} rx={13} fill={paint.steel} />
      <Rect x={-38} y={-70} width={76} height={140} rx={11} fill={paint.ink} />
      <Rect x={-33} y={-65} width={66} height={130} rx={7} fill={paint.paper} />
      <Rect x={-10} y={-61} width={20} height={4} rx={2} fill={paint.ink} />
      {children}
    </G>
  );
}

/** A closed parcel of 72 by 56, standing on its place. */
export function Parcel({tape, ...place}: Place & {tape: string}) {
  // The tape comes after the lid because it runs across it and ends 10 units below its edge.
  return (
    <G transform={at(place)}>
      <Rect x={-36} y={-56} width={72} height={56} rx={5} fill="#E2B47C" />
      <Path d="M-31,-56H31A5,5 0 0 1 36,-51V-40H-36V-51A5,5 0 0 1 -31,-56Z" fill="#CE9C62" />
      <Rect x={-9} y={-56} width={18} height={26} fill={tape} />
      <Path d="M14,-10H28M20,-17H28" stroke="#A87A45" strokeWidth={3} strokeLinecap="round" />
    </G>
  );
}

/** A price tag of 68 by 40, its hole at the left, with a percent sign. */
export function PriceTag({color, sign = paint.paper, ...place}: Place & {color: string; sign?: string}) {
  // The evenodd rule makes the hole a real opening that shows what lies behind the tag. On a light
  // colour pass a dark sign, as the default is white.
  return (
    <G transform={at(place)}>
      <Path
        fillRule="evenodd"
        d="M-34,0L-18,-18Q-16,-20 -13,-20H28Q34,-20 34,-14V14Q34,20 28,20H-13Q-16,20 -18,18ZM-19,-4.5A4.5,4.5 0 1 0 -19,4.5A4.5,4.5 0 1 0 -19,-4.5Z"
        fill={color}
      />
      <Path d="M2,9L16,-9" stroke={sign} strokeWidth={4} strokeLinecap="round" />
      <Circle cx={2} cy={-6} r={4} fill={sign} />
      <Circle cx={16} cy={6} r={4} fill={sign} />
    </G>
  );
}

/** A cog wheel, 44 wide. */
export function Gear({color, hole, ...place}: Place & {color: string; hole?: string}) {
  // Each bar passes through the centre and forms two opposite teeth, so four bars give eight. They
  // stand 6 units out of the disc. Without a hole colour the wheel is solid.
  return (
    <G transform={at(place)}>
      {[0, 45, 90, 135].map(turn => (
        <Rect
          key={turn}
          x={-5.5}
          y={-22}
          width={11}
          height={44}
          rx={3}
          fill={color}
          transform={`rotate(${turn})`}
        />
      ))}
      <Circle r={16} fill={color} />
      {hole && <Circle r={7} fill={hole} />}
    </G>
  );
}

/** A shopping bag of 68 by 72, standing on its place. */
export function Bag({color, children, ...place}: Place & {color: string; children?: ReactNode}) {
  // The handle is painted first, so the body, whose top edge is at -66, hides its ends at -62.
  return (
    <G transform={at(place)}>
      <Path
        d="M-15,-62V-74A15,15 0 0 1 15,-74V-62"
        fill="none"
        stroke={paint.steel}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Path d={leafPath(-36, -66, 72, 66, 16, 4)} fill={color} />
      <Circle cx={-15} cy={-54} r={3} fill={paint.paper} />
      <Circle cx={15} cy={-54} r={3} fill={paint.paper} />
      {children}
    </G>
  );
}

/** A television of 96 by 66 on its foot. */
export function Television({accent, ...place}: Place & {accent: string}) {
  // The hills and the sun are half-transparent white, so they take on a tint of the accent behind
  // them.
  return (
    <G transform={at(place)}>
      <Path d="M-18,0H18M0,-8V0" stroke={paint.steel} strokeWidth={6} strokeLinecap="round" />
      <Rect x={-48} y={-66} width={96} height={58} rx={5} fill={paint.ink} />
      <Rect x={-44} y={-62} width={88} height={50} rx={2} fill={accent} />
      <Path d="M-44,-22L-18,-44L2,-28L16,-38L44,-18V-12H-44Z" fill={paint.paper} fillOpacity={0.35} />
      <Circle cx={26} cy={-49} r={6} fill={paint.paper} fillOpacity={0.7} />
    </G>
  );
}

/** A washing machine of 56 by 66. */
export function Washer({accent, ...place}: Place & {accent: string}) {
  // The water's arc has the radius of the dark glass, 13, and so follows its rim; change both
  // together.
  return (
    <G transform={at(place)}>
      <Rect x={-28} y={-66} width={56} height={66} rx={5} fill={paint.paper} />
      <Path d="M-28,-51V-61A5,5 0 0 1 -23,-66H23A5,5 0 0 1 28,-61V-51Z" fill={paint.shade} />
      <Path d="M-20,-58.500H-8" stroke={paint.steel} strokeWidth={4} strokeLinecap="round" />
      <Circle cx={19} cy={-58.5} r={3} fill={accent} />
      <Circle cy={-25} r={18} fill={paint.steel} />
      <Circle cy={-25} r={13} fill={paint.ink} />
      <Path d="M-12,-21Q-6,-26 0,-21T12,-21A13,13 0 0 1 -12,-21Z" fill={paint.shade} />
    </G>
  );
}

/** Headphones of 48 by 50 around their centre. */
export function Headphones({color, ...place}: Place & {color: string}) {
  // The cups come last and cover the ends of the band.
  return (
    <G transform={at(place)}>
      <Path
        d="M-20,6V-2A20,20 0 0 1 20,-2V6"
        fill="none"
        stroke={paint.steel}
        strokeWidth={6}
        strokeLinecap="round"
      />
      <Rect x={-26} y={0} width={14} height={26} rx={6} fill={color} />
      <Rect x={12} y={0} width={14} height={26} rx={6} fill={color} />
    </G>
  );
}
