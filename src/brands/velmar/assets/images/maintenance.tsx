/*
 * Draws two campaign and status pictures on a 240 by 180 canvas, each built by a function that
 * receives the accent colour. Shapes paint in the order written, so the awning comes after the
 * wall and window to overlap their upper part, and the steel gear comes after a larger
 * paper-coloured one that leaves a pale rim around it. In the second picture only the larger price
 * tag takes the accent, while the plate stays near black.
 */
import {Circle, G, Path, Rect} from 'react-native-svg';

import {drawing} from '@/brands/drawing';
import {Backdrop, Gear, Ground, leafPath, paint, PriceTag, Sparkle} from '@/brands/pieces';

import {CampaignWords} from './campaignLabels';

const CRIMSON = '#BC003B';
/**
 * Used directly in the shapes, so unlike the accent it stays the same whatever colour a drawing is
 * given.
 */
const GOLD = '#FFC348';
/**
 * Shared by both drawings. 260 by 195 keeps the 4:3 proportion of the 240 by 180 canvas.
 */
const options = {ownSize: [260, 195], color: CRIMSON} as const;

/** Five stripes that widen towards the street, each with its round hem. */
function Awning({accent}: {accent: string}) {
  return [0, 1, 2, 3, 4].map(stripe => {
    // Upper edges are 24 wide and lower ones 28, each starting where the previous stripe ends. The
    // top runs from 54 to 174, exactly the wall's width, and the bottom from 44 to 184, so the
    // awning overhangs by 10 on both sides.
    const top = 54 + stripe * 24;
    const bottom = 44 + stripe * 28;
    return (
      <Path
        key={stripe}
        d={`M${top},30H${top + 24}L${bottom + 28},60A14,13 0 0 1 ${bottom},60Z`}
        fill={stripe % 2 ? paint.paper : accent}
      />
    );
  });
}

/** The shop with its shutter half down while somebody works inside. */
export const MaintenanceIcon = drawing(
  [240, 180],
  accent => (
    <>
      <Backdrop accent={accent} />
      <Ground x={116} y={159} width={160} />
      <Rect x={54} y={58} width={120} height={100} fill={paint.shade} />
      <Rect x={66} y={78} width={52} height={80} fill={paint.paper} />
      <Path d="M66,78H118V118H66Z" fill={paint.line} />
      <Path d="M66,88H118M66,98H118M66,108H118" stroke={paint.paper} strokeWidth={3} />
      <Rect x={128} y={78} width={36} height={44} rx={3} fill={GOLD} fillOpacity={0.55} />
      <Awning accent={accent} />
      <Gear x={176} y={126} scale={1.3} color={paint.paper} />
      <Gear x={176} y={126} scale={1.05} color={paint.steel} hole={paint.paper} />
      <Gear x={202} y={94} scale={0.6} turn={20} color={GOLD} hole={paint.paper} />
    </>
  ),
  options,
);

/** Black price tags under a spotlight. */
export const BlackFridayVelmar = drawing(
  [240, 180],
  accent => (
    <>
      <Path d={leafPath(22, 8, 196, 156, 68, 14)} fill="#121212" stroke={GOLD} strokeWidth={2} />
      <Path d="M108,10H152L196,150H52Z" fill={GOLD} fillOpacity={0.12} />
      <G transform="translate(94 64) rotate(-14)">
        <PriceTag scale={1.5} color={accent} />
      </G>
      <G transform="translate(156 76) rotate(12)">
        <PriceTag scale={1.15} color={GOLD} sign={paint.ink} />
      </G>
      <G transform="translate(29 112) scale(1.5)">
        <CampaignWords />
      </G>
      <Sparkle x={176} y={44} color={GOLD} />
      <Sparkle x={48} y={106} scale={0.7} color={GOLD} />
      <Sparkle x={200} y={112} scale={0.6} color={paint.paper} />
      <Circle cx={50} cy={40} r={3} fill={paint.paper} />
    </>
  ),
  options,
);
