/*
 * Lists the image files of both brands, each with its path, its size and the drawing that fills
 * it. Icon shapes come out of an installed package's SVG files, other shapes from the brands'
 * shared pieces, and small components here combine them on a fixed canvas. Loading the module
 * reads the icons and builds the whole list, but writes nothing: whoever imports the list has to
 * render it. Drawings that take an accent receive it from `drawing`, while those made through
 * `scene` have their colours settled when the list is built.
 */
import {readFileSync} from 'node:fs';
import {join} from 'node:path';

import type {ReactNode} from 'react';

import {drawing, symbol, type Drawing} from '@/brands/drawing';
import {KeldaMark, Logo as KeldaLogo} from '@/brands/kelda/assets/images/logo';
import {
  Backdrop,
  Badge,
  Gear,
  Ground,
  Headphones,
  leafPath,
  paint,
  Parcel,
  Phone,
  PriceTag,
  Sparkle,
  Television,
  Washer,
} from '@/brands/pieces';
import {LogoMark, LogoPlate, Wordmark} from '@/brands/velmar/assets/images/logo';
import {DeleteAccount, Success} from '@/brands/velmar/assets/images/outcomes';

/**
 * The size belongs to the file, not to the drawing's own coordinates. The two may differ as long
 * as their proportions agree: the wide banners are drawn on 360 by 160 and asked for at 720 by
 * 320.
 */
export type Picture = {
  file: string;
  size: [width: number, height: number];
  /**
   * Many entries leave this out, so code that reads the list must choose scales of its own for
   * them.
   */
  scales?: number[];
  picture: Drawing;
};

const CRIMSON = '#BC003B';
const DEEP_CRIMSON = '#8E0030';
const GOLD = '#FFC348';
const RED = '#E7000B';
const AMBER = '#FFB900';
const INK = paint.ink;
const WHITE = paint.paper;
// Seen on white and on the dark background alike.
const MENU_ROW = '#C7374E';
/**
 * Shared by the logo, the badge, the steps and the instalment plates, so a change here recolours
 * all four together.
 */
const INSTALMENT_GREEN = '#3E7D1E';
const LENDER_BLUE = '#123C7A';

/**
 * Turns an icon of the package into a drawing. The name includes the folder of its weight:
 * "fill/headset-fill" is read from assets/fill/headset-fill.svg. A wrong name throws while the
 * module loads, so no picture at all can be drawn until it is corrected.
 */
function packageSymbol(name: string, color?: string): Drawing {
  const file = join(__dirname, '../../node_modules/@phosphor-icons/core/assets', `${name}.svg`);
  // Takes the first path only, and only if `d` is its first attribute. That suits icons made of a
  // single path; one in two tones would lose a layer. Without a match, the index after the
  // exclamation mark throws.
  const path = /<path d="([^"]+)"/.exec(readFileSync(file, 'utf8'))![1];
  return symbol(path, 24, color);
}

type WordsProps = {
  x: number;
  /**
   * The baseline of the text, not its top: letters rise above it by most of their size.
   */
  y: number;
  size: number;
  color?: string;
  weight?: 400 | 700;
  /**
   * Says which point of the text stands at x. With "end" the words grow to the left, as the 0% of
   * the lender's banner does from x 336.
   */
  anchor?: 'start' | 'middle' | 'end';
  children: ReactNode;
};

/**
 * Text neither wraps nor shrinks to fit, so a longer wording can run over its neighbours or the
 * edge. The canvas has to be checked by eye after a change. The font must be available to whatever
 * renders the drawing, or the widths change.
 */
function Words({x, y, size, color = WHITE, weight = 700, anchor = 'start', children}: WordsProps) {
  return (
    <text
      x={x}
      y={y}
      fontSize={size}
      fill={color}
      fontWeight={weight}
      fontFamily="IBM Plex Sans"
      textAnchor={anchor}
    >
      {children}
    </text>
  );
}

/**
 * The foot of the letter ends at y 32, level with the lowest point of the disc, so the two must be
 * moved or scaled together.
 */
const facebook = drawing([32, 32], () => (
  <>
    <circle cx={16} cy={16} r={16} fill="#1877F2" />
    <path
      d="M17.8,32V19.600H22L22.7,14.700H17.8V11.600C17.8,10.2 18.5,8.9 20.7,8.900H22.900V4.700C21.9,4.5 20.7,4.4 19.5,4.400C15.5,4.4 12.9,6.8 12.9,11.100V14.700H8.500V19.600H12.900V32Z"
      fill={WHITE}
    />
  </>
));

/**
 * Four strokes along one circle of radius 10.8 around the middle. Each of the yellow, green and
 * blue arcs ends where the one before it in the list starts, and the gap between the red end and
 * the blue bar opens the letter. Half the stroke adds 2.7, so the ring reaches 13.5 from the
 * centre and stays inside the 16 available.
 */
const google = drawing([32, 32], () => (
  <g fill="none" strokeWidth={5.4}>
    <path d="M6.6,10.800A10.8,10.8 0 0 1 23.8,8.5" stroke="#EA4335" />
    <path d="M6.6,21.200A10.8,10.8 0 0 1 6.6,10.8" stroke="#FBBC05" />
    <path d="M23.4,23.900A10.8,10.8 0 0 1 6.6,21.2" stroke="#34A853" />
    <path d="M16.2,16H26.800A10.8,10.8 0 0 1 23.4,23.9" stroke="#4285F4" strokeLinejoin="miter" />
  </g>
));

/**
 * The scene is laid out on a larger canvas and then shrunk: scaling comes first, moving second.
 * The badge's centre at 174, 120 thus lands at about 134, 96 on the canvas of 180 by 140. The
 * badge stands outside the rotated group, so the card tilts and the cross stays upright.
 */
const paymentFailed = drawing([180, 140], accent => (
  <g transform="translate(-10 -4) scale(0.83)">
    <Backdrop accent={accent} />
    <Ground x={114} y={156} width={120} />
    <g transform="rotate(-7 112 92)">
      <path d={leafPath(50, 50, 126, 84, 18, 8)} fill={INK} />
      <rect x={50} y={68} width={126} height={15} fill={paint.steel} />
      <rect x={64} y={98} width={26} height={18} rx={4} fill={GOLD} />
      <path d="M104,112H142" stroke={WHITE} strokeOpacity={0.7} strokeWidth={6} strokeLinecap="round" />
    </g>
    <Badge x={174} y={120} scale={1.5} color={accent} sign="cross" />
  </g>
));

/**
 * Both colours of the wordmark are set to crimson, which makes it a single tone beside the
 * two-tone sign.
 */
const foundation = drawing([240, 60], () => (
  <>
    <path d={leafPath(2, 4, 52, 52, 18, 4)} fill={CRIMSON} />
    <path
      d="M28,46C20,40 12,33 12,24A8.5,8.5 0 0 1 28,20.500A8.5,8.5 0 0 1 44,24C44,33 36,40 28,46Z"
      fill={GOLD}
    />
    <g transform="translate(66 6) scale(0.6)">
      <Wordmark letters={CRIMSON} accent={CRIMSON} />
    </g>
    <Words x={67} y={52} size={15.5} color={paint.steel}>
      fundatia de ajutor
    </Words>
  </>
));

const oneyLogo = drawing([71, 23], () => (
  <>
    <path d={leafPath(0, 0, 71, 23, 9, 3)} fill={INSTALMENT_GREEN} />
    <Words x={35.5} y={17} size={16} anchor="middle">
      oney
    </Words>
  </>
));

/**
 * Both lines are centred on x 25, half the width of 50. A different canvas width needs a new x in
 * each.
 */
const fundingOney = drawing([50, 27], () => (
  <>
    <path d={leafPath(0, 0, 50, 27, 9, 3)} fill={INSTALMENT_GREEN} />
    <Words x={25} y={12.5} size={10} anchor="middle">
      3x 4x
    </Words>
    <Words x={25} y={22.5} size={9.5} anchor="middle" weight={400}>
      oney
    </Words>
  </>
));

/**
 * Spreads the labels evenly over a width of 300, which has to match the canvas of the drawing that
 * uses it. The labels also serve as React keys, so no two may be the same.
 */
function Steps({labels, y}: {labels: string[]; y: number}) {
  const step = 300 / labels.length;
  return labels.map((label, index) => {
    // The middle of the step's own share. Three labels get 100 each and stand at 50, 150 and 250.
    const x = step * (index + 0.5);
    // The dashes join a step to the one before it, so the first has none. They keep 18 from both
    // centres, which leaves 5 free beside a circle of radius 13: between the first two of three
    // steps they run from 68 to 132.
    return (
      <g key={label}>
        {index > 0 && (
          <path
            d={`M${x - step + 18},${y}H${x - 18}`}
            stroke={paint.line}
            strokeWidth={2.5}
            strokeDasharray="4 4"
          />
        )}
        <circle cx={x} cy={y} r={13} fill={INSTALMENT_GREEN} />
        <Words x={x} y={y + 5} size={14} anchor="middle">
          {index + 1}
        </Words>
        <Words x={x} y={y + 30} size={11.5} anchor="middle" color={paint.steel}>
          {label}
        </Words>
      </g>
    );
  });
}

const oneyInfo1 = drawing([300, 60], () => (
  <Steps labels={['Alegi ratele', 'Platesti prima', 'Primesti produsul']} y={18} />
));

/**
 * Plates of 72 start every 76, which leaves gaps of 4 and ends the fourth exactly at 300. Their
 * opacity falls from 1 through 0.84 and 0.68 to 0.52. Only the fill fades, so the white words keep
 * their full strength.
 */
const oneyInfo2 = drawing([300, 30], () =>
  ['acum', '30 zile', '60 zile', '90 zile'].map((label, index) => (
    <g key={label}>
      <path
        d={leafPath(index * 76, 1, 72, 28, 9, 3)}
        fill={INSTALMENT_GREEN}
        fillOpacity={1 - index * 0.16}
      />
      <Words x={index * 76 + 36} y={20} size={13} anchor="middle">
        {label}
      </Words>
    </g>
  )),
);

/**
 * Two cards of 81 by 37 stand one above the other. The orange lens covers the overlap of the
 * circles: their centres are 15 apart, so they cross at x 52.5, about 9.4 above and below y 63.5.
 * Moving a circle or changing its radius means working out 54.1 and 72.9 again. The italic needs a
 * text element of its own, because `Words` has no setting for it.
 */
const visaMastercard = drawing([105, 84], () => (
  <>
    <rect x={12} y={2} width={81} height={37} rx={6} fill={WHITE} stroke={paint.shade} strokeWidth={1.5} />
    <text
      x={52.5}
      y={28}
      fontSize={23}
      fontWeight={700}
      fontStyle="italic"
      fontFamily="IBM Plex Sans"
      textAnchor="middle"
      fill="#1A1F71"
    >
      VISA
    </text>
    <rect x={12} y={45} width={81} height={37} rx={6} fill={WHITE} stroke={paint.shade} strokeWidth={1.5} />
    <circle cx={45} cy={63.5} r={12} fill="#EB001B" />
    <circle cx={60} cy={63.5} r={12} fill="#F79E1B" />
    <path d="M52.5,54.100A12,12 0 0 1 52.5,72.900A12,12 0 0 1 52.5,54.100Z" fill="#FF5F00" />
  </>
));

/**
 * The circles hang from the lower edge, so they keep their place there at either height: for 90
 * their centres lie at y 100 and 84, for 70 at 80 and 64. Both reach beyond the rectangle and rely
 * on the canvas or a clip to cut them off.
 */
function LenderBackground({height}: {height: number}) {
  return (
    <>
      <rect width={358} height={height} fill={LENDER_BLUE} />
      <circle cx={330} cy={height + 10} r={92} fill="#1D55A8" />
      <circle cx={352} cy={height - 6} r={56} fill="#2F74D0" />
    </>
  );
}

const fintaraBanner = drawing([358, 90], () => <LenderBackground height={90} />);

/**
 * The background has square corners and circles that stick out, so the group is clipped to a
 * rounded rectangle. Anything added outside that group would ignore the rounding.
 */
const fintaraBannerWithLogo = drawing([358, 70], () => (
  <>
    <clipPath id="corners">
      <rect width={358} height={70} rx={8} />
    </clipPath>
    <g clipPath="url(#corners)">
      <LenderBackground height={70} />
      <path
        d="M22,46L34,28L42,38L54,20"
        fill="none"
        stroke={GOLD}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Words x={68} y={36} size={24}>
        Fintara
      </Words>
      <Words x={69} y={53} size={12} weight={400}>
        rate fara dobanda
      </Words>
      <Words x={336} y={45} size={28} anchor="end">
        0%
      </Words>
    </g>
  </>
));

/**
 * Both icons must be ready before the list at the end is built, because `telesalesBanner` uses
 * them as soon as it is called there.
 */
const Headset = packageSymbol('fill/headset-fill', WHITE);
/**
 * Has no colour yet: the banner fills it with the brand's own, so that it matches the background
 * around the white plate.
 */
const Call = packageSymbol('fill/phone-call-fill');

/**
 * The two faint circles overlap, so the inner one looks brighter than its 9% alone. The handset is
 * centred on its plate by hand: a plate of 92 at 262, 42 and a sign of 56 leave 18 on each side,
 * hence 280, 60. Resizing either one changes that offset.
 */
const telesalesBanner = (color: string, sun: string) =>
  scene(
    [390, 180],
    <>
      <rect width={390} height={180} fill={color} />
      <circle cx={300} cy={70} r={150} fill={WHITE} opacity={0.07} />
      <circle cx={300} cy={70} r={100} fill={WHITE} opacity={0.09} />
      <g transform="translate(40 34)">
        <Headset width={112} height={112} />
      </g>
      {[0, 1, 2].map(line => (
        <rect
          key={line}
          x={176}
          y={66 + line * 20}
          width={[64, 48, 56][line]}
          height={8}
          rx={4}
          fill={line === 0 ? sun : WHITE}
          opacity={line === 0 ? 1 : 0.6}
        />
      ))}
      <path d={leafPath(262, 42, 92, 92, 26, 8)} fill={WHITE} />
      <g transform="translate(280 60)">
        <Call width={56} height={56} fill={color} />
      </g>
    </>,
  );

/** A card of 160 by 100 with a ribbon; both brands' gift cards and their banners show it. */
function GiftCard({color, ribbon, children}: {color: string; ribbon: string; children: ReactNode}) {
  // The bands cross around 120, 59, and the bow sits over that crossing, outlined in the card's
  // colour so that it stands out from a ribbon of the same tone. The children come last and lie on
  // top. They have to avoid the bands themselves: y 52 to 66 across, x 112 to 128 down.
  return (
    <>
      <path d={leafPath(2, 2, 156, 96, 22, 9)} fill={color} />
      <path d="M112,2H128V98H112Z" fill={ribbon} />
      <path d="M2,52H158V66H2Z" fill={ribbon} />
      <g transform="translate(120 57)" fill={ribbon} stroke={color} strokeWidth={2.5}>
        <path d="M0,0C-10,-24 -34,-22 -30,-8C-28,0 -10,2 0,0Z" />
        <path d="M0,0C10,-24 34,-22 30,-8C28,0 10,2 0,0Z" />
        <circle r={6.5} />
      </g>
      {children}
    </>
  );
}

function VelmarGiftCard() {
  return (
    <GiftCard color={CRIMSON} ribbon={GOLD}>
      <g transform="translate(13 16) scale(0.43)">
        <Wordmark letters={WHITE} accent={GOLD} />
      </g>
      <Words x={14} y={86} size={13}>
        card cadou
      </Words>
    </GiftCard>
  );
}

/**
 * The logo ends at y 45, above the band that starts at 52, and the words stand below the band at
 * 86. A taller logo would run into the ribbon.
 */
function KeldaGiftCard() {
  return (
    <GiftCard color="#18181B" ribbon={RED}>
      <g transform="translate(13 10)">
        <KeldaLogo width={56} height={35} />
      </g>
      <Words x={14} y={86} size={13}>
        card cadou
      </Words>
    </GiftCard>
  );
}

/**
 * Shows a card at 1.45 times its size, 232 by 145 before turning, with a pale blank one tilted the
 * other way behind it. The order of the elements is the order of the layers, so the card has to
 * follow the blank one.
 */
function GiftCardScene({
  background,
  glow,
  star,
  card,
}: {
  background: string;
  glow: string;
  /**
   * Colours two of the four sparkles; the other two stay white.
   */
  star: string;
  /**
   * Has to be drawn on 160 by 100 from its upper left corner, as the gift cards are, or it won't
   * match the blank card behind it.
   */
  card: ReactNode;
}) {
  return (
    <>
      <rect width={390} height={261} fill={background} />
      <circle cx={195} cy={140} r={150} fill={glow} />
      <g transform="translate(78 78) rotate(-9) scale(1.45)" opacity={0.35}>
        <path d={leafPath(2, 2, 156, 96, 22, 9)} fill={WHITE} />
      </g>
      <g transform="translate(84 56) rotate(5) scale(1.45)">{card}</g>
      <Sparkle x={62} y={58} scale={1.6} color={star} />
      <Sparkle x={338} y={206} scale={1.3} color={star} />
      <Sparkle x={328} y={40} color={WHITE} />
      <Sparkle x={52} y={214} scale={0.8} color={WHITE} />
    </>
  );
}

type BannerProps = {
  background: string;
  shape: string;
  /**
   * Elements instead of a string, because the second line has a colour of its own. They bring
   * their own coordinates and must stay above the line at y 112.
   */
  title: ReactNode;
  line: string;
  children: ReactNode;
  /** For a file format without transparent corners. */
  square?: boolean;
};

/** A home page banner: words at the left, things at the right. */
function Banner({background, shape, title, line, children, square}: BannerProps) {
  // The shape at the right reaches to 386 and 188, and the clip cuts it at the banner's edge of
  // 360 by 160. An id counts for a whole SVG document and all banners use this one, so a square
  // and a leaf-shaped banner can't share a document.
  return (
    <>
      <clipPath id="banner">
        <path d={square ? 'M0,0H360V160H0Z' : leafPath(0, 0, 360, 160, 28, 8)} />
      </clipPath>
      <g clipPath="url(#banner)">
        <rect width={360} height={160} fill={background} />
        <path d={leafPath(196, 18, 190, 170, 70, 10)} fill={shape} />
        {title}
        <Words x={22} y={112} size={13} weight={400}>
          {line}
        </Words>
        {children}
      </g>
    </>
  );
}

/**
 * The accent colours the things at the right; the sun colours the second line of the title and, in
 * the campaign's banner, the price tag.
 */
type Colors = {accent: string; sun: string};

/**
 * Takes no `square`, so this banner keeps the leaf outline and needs a file format with
 * transparency.
 */
function ResealedBanner({accent, sun, ...look}: Pick<BannerProps, 'background' | 'shape'> & Colors) {
  return (
    <Banner
      {...look}
      line="Verificate, la pret redus"
      title={
        <>
          <Words x={21} y={62} size={27}>
            Produse
          </Words>
          <Words x={21} y={91} size={27} color={sun}>
            resigilate
          </Words>
        </>
      }
    >
      <Ground x={282} y={143} width={130} />
      <Parcel x={270} y={142} scale={1.3} tape={accent} />
      <Headphones x={268} y={42} scale={0.95} turn={-10} color={accent} />
      <Badge x={322} y={78} scale={1.1} color={paint.green} sign="check" />
    </Banner>
  );
}

function CampaignBanner({
  accent,
  sun,
  ...look
}: Pick<BannerProps, 'background' | 'shape' | 'square'> & Colors) {
  // The rest of the props goes to `Banner` unchanged. Where `square` isn't given, it stays
  // undefined there and the outline is the leaf.
  return (
    <Banner
      {...look}
      line="Descopera reducerile"
      title={
        <>
          <Words x={21} y={62} size={27}>
            Oferte
          </Words>
          <Words x={21} y={91} size={27} color={sun}>
            speciale
          </Words>
        </>
      }
    >
      <Ground x={280} y={143} width={140} />
      <Television x={264} y={140} scale={1.05} accent={accent} />
      <Washer x={330} y={142} scale={0.9} accent={accent} />
      <g transform="translate(300 44) rotate(-10)">
        <PriceTag scale={1.2} color={sun} sign={INK} />
      </g>
    </Banner>
  );
}

/**
 * The triangle's corners average x 30.3, so it looks centred although its box lies to the right.
 * Its stroke has the colour of its fill and only rounds the corners. The ring reaches 28.25 from
 * the centre and hides the edge of the dark disc at 28.
 */
const playVideo = drawing([60, 60], () => (
  <>
    <circle cx={30} cy={30} r={28} fill={INK} />
    <circle cx={30} cy={30} r={27} fill="none" stroke={WHITE} strokeWidth={2.5} />
    <path
      d="M25,20.500L41,30L25,39.500Z"
      fill={WHITE}
      stroke={WHITE}
      strokeWidth={3}
      strokeLinejoin="round"
    />
  </>
));

/**
 * The arrows have the green of the disc, so they look cut out of the white bottle. Both colours
 * have to change together.
 */
const sgrIcon = drawing([40, 40], () => (
  <>
    <circle cx={20} cy={20} r={20} fill={paint.green} />
    <path
      d="M17.5,6H22.500V11.500C22.5,13.5 26,15 26,19V31A3,3 0 0 1 23,34H17A3,3 0 0 1 14,31V19C14,15 17.5,13.5 17.5,11.500Z"
      fill={WHITE}
    />
    <path
      d="M17,25A3.6,3.6 0 0 1 23,22.500M23,25.500A3.6,3.6 0 0 1 17,28M23.2,20V22.800H20.500M16.8,30.500V27.700H19.5"
      fill="none"
      stroke={paint.green}
      strokeWidth={1.6}
    />
  </>
));

/**
 * The phone's contents are placed around its own middle, hence the negative coordinates. The bar
 * is 40 long and filled for 26, about two thirds. The larger white gear under the gold one gives
 * it a rim against the phone, so the two must share a centre.
 */
const updateApp = drawing([160, 143], accent => (
  <>
    <path d={leafPath(8, 4, 144, 128, 50, 12)} fill={accent} fillOpacity={0.11} />
    <Ground x={80} y={131} width={90} />
    <Phone x={80} y={70} scale={0.84}>
      <path
        d="M0,-30V8M-15,-5L0,10L15,-5"
        fill="none"
        stroke={accent}
        strokeWidth={9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <path d="M-20,34H20" stroke={paint.line} strokeWidth={8} strokeLinecap="round" />
      <path d="M-20,34H6" stroke={accent} strokeWidth={8} strokeLinecap="round" />
    </Phone>
    <Gear x={126} y={104} scale={0.9} color={WHITE} />
    <Gear x={126} y={104} scale={0.72} color={GOLD} hole={WHITE} />
    <Sparkle x={30} y={38} scale={0.8} color={GOLD} />
  </>
));

/**
 * Fills the square to its corners, as an app icon should: iOS rounds the outline itself.
 */
const velmarIcon = drawing([100, 100], () => (
  <>
    <rect width={100} height={100} fill={CRIMSON} />
    <path
      d="M27,45L43,74L73,26"
      fill="none"
      stroke={GOLD}
      strokeWidth={14}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
));

const keldaIcon = drawing([100, 100], () => (
  <>
    <rect width={100} height={100} fill={RED} />
    <KeldaMark letter={WHITE} />
  </>
));

// The launcher cuts its own outline from the middle two thirds.
const velmarAdaptive = drawing([100, 100], () => (
  <g transform="translate(28 28) scale(0.44)">
    <LogoMark width={100} height={100} />
  </g>
));

/**
 * Centred by its margins: 22.5 on both sides of 55, and 32.8 above and below 34.4. The logo's
 * corners lie about 32.4 from the middle, just inside a circle across two thirds of the canvas, so
 * there is hardly room for a larger one.
 */
const keldaAdaptive = drawing([100, 100], () => (
  <g transform="translate(22.5 32.8)">
    <KeldaLogo width={55} height={34.4} />
  </g>
));

/**
 * Wraps content that is already built, so the accent is ignored. It is a function declaration so
 * that `telesalesBanner`, further up, and the list can both use it.
 */
function scene(size: [number, number], content: ReactNode): Drawing {
  return drawing(size, () => content);
}

/** A home-screen shortcut's sign, with the room that Android's round outline needs. */
function shortcutSign(name: string): Drawing {
  const Sign = packageSymbol(name, INK);
  // A sign of 40 with 30 on each side is centred on the canvas of 100; the margin has to follow if
  // its size changes.
  return drawing([100, 100], () => (
    <g transform="translate(30 30)">
      <Sign width={40} height={40} />
    </g>
  ));
}

/**
 * Pairs of a file's name and the package's icon. Each pair yields two files in the list below, one
 * for Android with the wide margin and one for iOS with the bare sign.
 */
const shortcuts = [
  ['camera', 'regular/camera'],
  ['favorites', 'regular/heart'],
  ['cart', 'regular/shopping-cart-simple'],
  ['shops', 'regular/storefront'],
];

/**
 * Kelda's variants go into this folder too, told apart by the ending of their file names.
 */
const images = 'src/brands/velmar/assets/images';
/**
 * Multiples of the given size, for small pictures that must stay sharp on dense screens: 32 by 32
 * grows to 96 by 96 at 3.
 */
const forIcons = [1, 2, 3];
/** Twice the room that a phone has for it: it must be sharp on a tablet's whole width, too. */
const WIDE_BANNER: Picture['size'] = [720, 320];

/**
 * Built from top to bottom while the module loads, so constants used here must be defined above.
 * Function declarations such as `KeldaFavicon` may follow below.
 */
export const pictures: Picture[] = [
  {file: `${images}/logo-facebook.png`, size: [32, 32], scales: forIcons, picture: facebook},
  {file: `${images}/logo-google.png`, size: [32, 32], scales: forIcons, picture: google},
  {file: `${images}/checkout-success.png`, size: [180, 140], picture: Success},
  {file: `${images}/error.png`, size: [180, 140], picture: paymentFailed},
  {
    file: `${images}/download.png`,
    size: [18, 18],
    scales: forIcons,
    picture: packageSymbol('bold/download-simple-bold', MENU_ROW),
  },
  {file: `${images}/velmar_fundatie.png`, size: [240, 60], picture: foundation},
  {file: `${images}/fundingOney.png`, size: [50, 27], scales: forIcons, picture: fundingOney},
  {file: `${images}/oneyInfo1.png`, size: [300, 60], picture: oneyInfo1},
  {file: `${images}/oneyInfo2.png`, size: [300, 30], picture: oneyInfo2},
  {file: `${images}/oneyLogo.png`, size: [71, 23], scales: forIcons, picture: oneyLogo},
  {file: `${images}/visaMastercard.png`, size: [105, 84], picture: visaMastercard},
  {file: `${images}/fintaraBanner.png`, size: [358, 90], picture: fintaraBanner},
  {file: `${images}/fintaraBannerWithLogo.png`, size: [358, 70], picture: fintaraBannerWithLogo},
  {file: `${images}/telesalesBanner.png`, size: [390, 180], picture: telesalesBanner(CRIMSON, GOLD)},
  {file: `${images}/telesalesBannerKelda.png`, size: [390, 180], picture: telesalesBanner(RED, AMBER)},
  {file: `${images}/giftcard.png`, size: [160, 100], picture: scene([160, 100], <VelmarGiftCard />)},
  {file: `${images}/giftcardKelda.png`, size: [160, 100], picture: scene([160, 100], <KeldaGiftCard />)},
  {
    file: `${images}/giftCardBanner.png`,
    size: [390, 261],
    picture: scene(
      [390, 261],
      <GiftCardScene background="#F6DCE4" glow="#EFC3D0" star={GOLD} card={<VelmarGiftCard />} />,
    ),
  },
  {
    file: `${images}/giftCardBannerKelda.png`,
    size: [390, 261],
    picture: scene(
      [390, 261],
      <GiftCardScene background="#FEF3C6" glow="#FFE08A" star={RED} card={<KeldaGiftCard />} />,
    ),
  },
  {
    file: `${images}/resealedBanner.png`,
    size: WIDE_BANNER,
    picture: scene(
      [360, 160],
      <ResealedBanner background="#00637A" shape="#007C96" accent={CRIMSON} sun={GOLD} />,
    ),
  },
  {
    file: `${images}/resealedBannerKelda.png`,
    size: WIDE_BANNER,
    picture: scene(
      [360, 160],
      <ResealedBanner background="#18181B" shape="#3F3F47" accent={RED} sun={AMBER} />,
    ),
  },
  {
    file: `${images}/defaultPromoBanner.jpeg`,
    size: WIDE_BANNER,
    picture: scene(
      [360, 160],
      <CampaignBanner square background={CRIMSON} shape={DEEP_CRIMSON} accent="#00839C" sun={GOLD} />,
    ),
  },
  {
    file: `${images}/defaultPromoBannerKelda.png`,
    size: WIDE_BANNER,
    picture: scene(
      [360, 160],
      <CampaignBanner background={RED} shape="#B00008" accent="#155DFC" sun={AMBER} />,
    ),
  },
  {file: `${images}/play.png`, size: [60, 60], scales: forIcons, picture: playVideo},
  {file: `${images}/sgrIcon.png`, size: [40, 40], scales: forIcons, picture: sgrIcon},
  {file: `${images}/warning.png`, size: [160, 143], picture: DeleteAccount},
  {
    file: `${images}/warning_info.png`,
    size: [24, 24],
    scales: forIcons,
    picture: packageSymbol('fill/warning-circle-fill', '#E08600'),
  },
  {
    file: `${images}/biometric.png`,
    size: [18, 18],
    scales: forIcons,
    picture: packageSymbol('regular/fingerprint', MENU_ROW),
  },
  {
    file: `${images}/communication.png`,
    size: [18, 17],
    scales: forIcons,
    picture: packageSymbol('regular/chats-circle', MENU_ROW),
  },
  {file: `${images}/update_app.png`, size: [160, 143], picture: updateApp},

  ...shortcuts.flatMap(([name, sign]): Picture[] => [
    {
      file: `assets/shortcuts/android/${name}.png`,
      size: [432, 432],
      scales: [1],
      picture: shortcutSign(sign),
    },
    {
      file: `assets/shortcuts/ios/${name}.png`,
      size: [105, 105],
      scales: [1],
      picture: packageSymbol(sign, INK),
    },
  ]),

  {file: 'assets/bootsplash/logo.png', size: [180, 49], scales: [1, 2, 3, 4], picture: LogoPlate},
  {file: 'assets/kelda/bootsplash/logo.png', size: [190, 119], scales: [1, 2, 3, 4], picture: KeldaLogo},
  // The browser's boot splash, at three times its size.
  {file: 'public/boot-splash/velmar.png', size: [540, 147], scales: [1], picture: LogoPlate},
  {file: 'public/boot-splash/kelda.png', size: [570, 357], scales: [1], picture: KeldaLogo},
  {file: 'assets/velmar/icon.png', size: [1024, 1024], scales: [1], picture: velmarIcon},
  {file: 'assets/velmar/adaptive-icon.png', size: [1024, 1024], scales: [1], picture: velmarAdaptive},
  {file: 'assets/velmar/favicon.png', size: [48, 48], scales: [1], picture: LogoMark},
  {file: 'assets/kelda/icon.png', size: [1024, 1024], scales: [1], picture: keldaIcon},
  {file: 'assets/kelda/adaptive-icon.png', size: [1024, 1024], scales: [1], picture: keldaAdaptive},
  {
    file: 'assets/kelda/favicon.png',
    size: [48, 48],
    scales: [1],
    picture: scene([100, 100], <KeldaFavicon />),
  },
];

/**
 * Draws its own outline, unlike the app icon: three corners rounded by 14 and the upper right one
 * cut off from 68, 0 to 100, 32. The corners stay unpainted.
 */
function KeldaFavicon() {
  return (
    <>
      <path d="M14,0H68L100,32V86A14,14 0 0 1 86,100H14A14,14 0 0 1 0,86V14A14,14 0 0 1 14,0Z" fill={RED} />
      <KeldaMark letter={WHITE} />
    </>
  );
}
