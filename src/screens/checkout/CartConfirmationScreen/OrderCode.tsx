import {View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {toQR} from 'toqr';

import {themeStyles} from '@/theme/palettes';

const SIZE = 150;
/** Width of the empty margin that scanners need, in modules of the code. */
const MARGIN = 4;

/** A QR code. It is dark on white in dark mode too, because many scanners can't read inverted codes. */
export function OrderCode({children}: {children: string}) {
  const squares = toQR(children);
  const side = Math.sqrt(squares.length);
  const path = [...squares]
    .map((isFilled, index) =>
      isFilled ? `M${(index % side) + MARGIN},${Math.floor(index / side) + MARGIN}h1v1h-1z` : '',
    )
    .join('');
  const width = side + 2 * MARGIN;
  return (
    <View accessible role="img" accessibilityLabel={`Cod QR: ${children}`} testID="Order/Code">
      <Svg
        width={SIZE}
        height={SIZE}
        viewBox={`0 0 ${width} ${width}`}
        style={{backgroundColor: themeStyles.white}}
      >
        <Path d={path} fill={themeStyles.black} />
      </Svg>
    </View>
  );
}
