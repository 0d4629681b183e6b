/*
 * Draws the Kelda edition's illustrations from the shared pieces and some paths of their own. Each
 * picture starts with TagBackdrop and paints from back to front, so moving an element up or down
 * in the markup changes what covers what. The leading colour arrives as accent, and the other
 * colours are fixed. The icon tables spread this module whole: an export that bears a Velmar name
 * replaces that picture in the Kelda edition, so renaming one changes what the app shows, and an
 * exported helper would end up among the icons.
 */
import {Circle, G, Path, Rect} from 'react-native-svg';

import {drawing} from '@/brands/drawing';
import {
  Badge,
  Bag,
  Gear,
  Ground,
  Headphones,
  paint,
  Parcel,
  Phone,
  PriceTag,
  Sparkle,
  Television,
  Washer,
} from '@/brands/pieces';
import {CampaignWords} from '@/brands/velmar/assets/images/campaignLabels';

/**
 * Every drawing here passes this as its color option, so it takes the place of the theme's
 * DrawingAccent. A fill given by the reader still comes before it and recolours the parts painted
 * with accent.
 */
const RED = '#E7000B';
/**
 * Also works as a switch in TagBackdrop: a backdrop of exactly this colour becomes a faint wash at
 * 0.16 opacity with an amber dot, while one of another colour is solid with a white dot.
 */
const AMBER = '#FFB900';
/**
 * A second colour beside the accent, for a price tag, the television's screen and the van's
 * window. It doesn't follow fill.
 */
const BLUE = '#155DFC';

/** The plate of the brand's logo, a price tag with one corner cut, behind every illustration. */
function TagBackdrop({width, height, color = AMBER}: {width: number; height: number; color?: string}) {
  // Length of the cut on both edges of the upper right corner. For a width of 240 it is 43.2, so
  // the slanted edge runs from (180.8, 8) to (224, 51.2). The dot stands for the tag's hole and
  // lies 0.72 of the cut in from the corner, at about (192.9, 39.1), which leaves it some 13 units
  // inside the slanted edge, clear of its own radius of 5.
  const cut = width * 0.18;
  // The same margin of 16 as on the left, so the plate is centred across the sheet.
  const right = width - 16;
  // For a height of 180 the plate ends at 166. The ground shadows end just above that: the one in
  // MaintenanceKelda has its centre at 158 and reaches down 160 / 26, about 6.2, to 164.2. A
  // shadow set lower or made wider could stick out of the plate.
  const bottom = height - 14;
  return (
    <>
      <Path
        d={`M34,8H${right - cut}L${right},${8 + cut}V${bottom - 18}A18,18 0 0 1 ${right - 18},${bottom}H34A18,18 0 0 1 16,${bottom - 18}V26A18,18 0 0 1 34,8Z`}
        fill={color}
        fillOpacity={color === AMBER ? 0.16 : 1}
      />
      <Circle cx={right - cut * 0.72} cy={8 + cut * 0.72} r={5} fill={color === AMBER ? AMBER : paint.paper} />
    </>
  );
}

/** An empty shopping bag. */
export const Empty = drawing(
  [240, 180],
  accent => (
    <>
      <TagBackdrop width={240} height={180} />
      <Ground x={112} y={158} width={112} />
      <Bag x={112} y={157} scale={1.42} color={accent}>
        <Circle cx={-12} cy={-34} r={3.6} fill={paint.paper} />
        <Circle cx={12} cy={-34} r={3.6} fill={paint.paper} />
        <Path d="M-9,-17Q0,-25 9,-17" fill="none" stroke={paint.paper} strokeWidth={4} strokeLinecap="round" />
      </Bag>
      <Path d="M168,74L184,66M172,92H190M168,110L184,118" stroke={paint.steel} strokeWidth={4} strokeLinecap="round" />
      <Sparkle x={50} y={112} scale={0.9} color={AMBER} />
      <Sparkle x={44} y={66} scale={0.7} color={accent} />
    </>
  ),
  {ownSize: [200, 150], color: RED},
);

/** Offers that fall out of a megaphone. */
export const WelcomeFirst = drawing(
  [265, 240],
  accent => (
    <>
      <TagBackdrop width={265} height={240} />
      <G transform="translate(112 112) rotate(-16)">
        <Path d="M-14,22L-4,62A9,9 0 0 0 14,60L8,22Z" fill={paint.ink} />
        <Path d="M-58,-16H-22V24H-58A10,10 0 0 1 -68,14V-6A10,10 0 0 1 -58,-16Z" fill={paint.steel} />
        <Path d="M-24,-18L44,-54V62L-24,26Z" fill={accent} stroke={accent} strokeWidth={6} strokeLinejoin="round" />
        <Rect x={42} y={-64} width={14} height={136} rx={7} fill={paint.paper} />
      </G>
      <G transform="translate(204 70) rotate(-10)">
        <PriceTag scale={0.95} color={AMBER} sign={paint.ink} />
      </G>
      <G transform="translate(208 130) rotate(12)">
        <PriceTag scale={1.2} color={accent} />
      </G>
      <G transform="translate(180 188) rotate(-8)">
        <PriceTag scale={0.85} color={BLUE} />
      </G>
      <Sparkle x={52} y={52} color={AMBER} />
    </>
  ),
  {ownSize: [240, 217], color: RED},
);

/** A cart that holds a bit of everything. */
export const WelcomeSecond = drawing(
  [265, 240],
  accent => (
    <>
      <TagBackdrop width={265} height={240} />
      <Ground x={142} y={216} width={150} />
      <Television x={120} y={128} scale={0.86} accent={BLUE} />
      <Washer x={184} y={134} scale={0.92} accent={accent} />
      <Headphones x={152} y={54} scale={0.9} turn={14} color={accent} />
      <Path
        d="M38,82H56Q62,82 63.5,88L86,168Q88,176 97,176H196"
        fill="none"
        stroke={paint.steel}
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M75,112H224L212,156H86Z" fill={accent} stroke={accent} strokeWidth={6} strokeLinejoin="round" />
      <Path d="M108,122L112,146M134,122L136,146M164,122L162,146M192,122L188,146" stroke={paint.paper} strokeOpacity={0.6} strokeWidth={5} strokeLinecap="round" />
      {[106, 184].map(x => (
        <G key={x}>
          <Circle cx={x} cy={200} r={13} fill={paint.ink} />
          <Circle cx={x} cy={200} r={5} fill={paint.paper} />
        </G>
      ))}
      <Sparkle x={50} y={50} color={AMBER} />
    </>
  ),
  {ownSize: [240, 217], color: RED},
);

/** The van that brings the order, and the phone that knows where it is. */
export const WelcomeThird = drawing(
  [265, 240],
  accent => (
    <>
      <TagBackdrop width={265} height={240} />
      <Ground x={130} y={212} width={200} />
      <Phone x={72} y={98} scale={0.98}>
        <Path d="M-20,36L-6,14L8,24L18,-14" fill="none" stroke={paint.line} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" />
        <Path d="M18,-18C10,-26 4,-32 4,-40A14,14 0 0 1 32,-40C32,-32 26,-26 18,-18Z" fill={accent} />
        <Circle cx={18} cy={-40} r={5} fill={paint.paper} />
      </Phone>
      <Path d="M88,116H176A8,8 0 0 1 184,124V196H80V124A8,8 0 0 1 88,116Z" fill={accent} />
      <Path d="M184,138H210Q216,138 219,143L233,167Q235,170 235,174V190A6,6 0 0 1 229,196H184Z" fill={paint.paper} />
      <Path d="M196,148H208L220,168H196Z" fill={BLUE} fillOpacity={0.35} />
      <Parcel x={132} y={180} scale={0.72} tape={AMBER} />
      {[110, 206].map(x => (
        <G key={x}>
          <Circle cx={x} cy={197} r={16} fill={paint.ink} />
          <Circle cx={x} cy={197} r={6} fill={paint.paper} />
        </G>
      ))}
      <Badge x={168} y={74} scale={1.2} color={paint.green} sign="check" />
      <Sparkle x={206} y={104} scale={0.8} color={AMBER} />
    </>
  ),
  {ownSize: [240, 217], color: RED},
);

/** Cogs at work behind a barrier. */
export const MaintenanceKelda = drawing(
  [240, 180],
  accent => (
    <>
      <TagBackdrop width={240} height={180} />
      <Ground x={120} y={158} width={160} />
      <Gear x={100} y={62} scale={1.7} color={paint.steel} hole={paint.paper} />
      <Gear x={156} y={76} scale={1.1} turn={22} color={AMBER} hole={paint.paper} />
      <Path d="M66,100V156M174,100V156M54,157H78M162,157H186" stroke={paint.ink} strokeWidth={8} strokeLinecap="round" />
      <Rect x={44} y={100} width={152} height={34} rx={7} fill={paint.paper} />
      <Path d="M51,100H66L50,134A7,7 0 0 1 44,127V114ZM88,100H112L96,134H72ZM134,100H158L142,134H118ZM180,100H189A7,7 0 0 1 196,107V114L188,134H164Z" fill={accent} />
    </>
  ),
  {ownSize: [260, 195], color: RED},
);

/**
 * A dark backdrop isn't AMBER, so TagBackdrop paints it solid and gives it a white dot. The words
 * come after the big price tag and therefore lie over it; their group puts their origin at (21,
 * 116) and enlarges them 1.5 times. A fill recolours the tag alone. The own size keeps the sheet's
 * 4 to 3 shape, so a reader who gives a width of 130 gets a height of 97.5.
 */
export const BlackFridayKelda = drawing(
  [240, 180],
  accent => (
    <>
      <TagBackdrop width={240} height={180} color="#121212" />
      <G transform="translate(112 68) rotate(-10)">
        <PriceTag scale={2.1} color={accent} />
      </G>
      <G transform="translate(21 116) scale(1.5)">
        <CampaignWords />
      </G>
      <Sparkle x={48} y={40} color={AMBER} />
      <Sparkle x={204} y={96} scale={0.8} color={AMBER} />
    </>
  ),
  {ownSize: [260, 195], color: RED},
);
