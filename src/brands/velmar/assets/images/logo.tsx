import {G, Path} from 'react-native-svg';

import {drawing} from '@/brands/drawing';
import {leafPath} from '@/brands/pieces';

const CRIMSON = '#BC003B';
const GOLD = '#FFC348';

// The "v" is a tick: its right arm reaches as high as the "l".
const tick = 'M6,17L17,43L33,6';
const otherLetters =
  'M40,30H65A12.5,13 0 1 0 61,39M77,6V43M90,43V17M90,28A8.5,11 0 0 1 107,28V43M107,28A8.5,11 0 0 1 124,28V43' +
  'M161,17V43M161,30A12.5,13 0 1 1 136,30A12.5,13 0 1 1 161,30M174,43V17M174,30A12,13 0 0 1 185,17.5';

export function Wordmark({letters, accent}: {letters: string; accent: string}) {
  return (
    <G fill="none" strokeWidth={8} strokeLinecap="round" strokeLinejoin="round">
      <Path d={otherLetters} stroke={letters} />
      <Path d={tick} stroke={accent} />
    </G>
  );
}

export const Logo = drawing([191, 49], letters => <Wordmark letters={letters} accent={letters} />, {
  ownSize: [86, 22],
  color: CRIMSON,
});

export const LogoDark = drawing([191, 49], letters => <Wordmark letters={letters} accent={GOLD} />, {
  ownSize: [86, 22],
  color: '#FFFFFF',
});

/** On its own plate, for backgrounds that may be light or dark. */
export const LogoPlate = drawing(
  [180, 49],
  plate => (
    <>
      <Path d={leafPath(0, 0, 180, 49, 17, 3)} fill={plate} />
      <G transform="translate(20 8.5) scale(0.735 0.68)">
        <Wordmark letters="#FFFFFF" accent={GOLD} />
      </G>
    </>
  ),
  {color: CRIMSON},
);

/** The tick alone, on the plate: what stands for the brand where a word has no room. */
export const LogoMark = drawing(
  [100, 100],
  plate => (
    <>
      <Path d={leafPath(0, 0, 100, 100, 34, 6)} fill={plate} />
      <Path
        d="M25,42L43,76L76,23"
        fill="none"
        stroke={GOLD}
        strokeWidth={15}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
  {color: CRIMSON},
);

export const LogoMapPin = drawing(
  [44, 54],
  pin => (
    <>
      <Path d="M22,53C15,44 2,34 2,21A20,20 0 0 1 42,21C42,34 29,44 22,53Z" fill={pin} stroke="#FFFFFF" strokeWidth={2} />
      <Path
        d="M13,19L20,31L32,12"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
  {color: CRIMSON},
);
