import {View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {toQR} from 'toqr';

import {themeStyles} from '@/theme/palettes';

/** Width of the empty margin that scanners need, in modules of the code. */
const MARGIN = 4;

interface QrCodeProps {
  /** The text that a scanner reads. */
  children: string;
  size?: number;
  testID?: string;
}

/** A QR code. It is dark on white in dark mode too, because many scanners can't read inverted codes. */
export function QrCode({children, size = 150, testID = 'QrCode'}: QrCodeProps) {
  const squares = toQR(children);
  const side = Math.sqrt(squares.length);
  const path = [...squares]
    .map((isFilled, index) =>
      isFilled ? `M${(index % side) + MARGIN},${Math.floor(index / side) + MARGIN}h1v1h-1z` : '',
    )
    .join('');
  const width = side + 2 * MARGIN;
  return (
    <View accessible role="img" accessibilityLabel={`Cod QR: ${children}`} testID={testID}>
      <Svg
        width={size}
        height={size}
        viewBox={`0 0 ${width} ${width}`}
        style={{backgroundColor: themeStyles.white}}
      >
        <Path d={path} fill={themeStyles.black} />
      </Svg>
    </View>
  );
}
