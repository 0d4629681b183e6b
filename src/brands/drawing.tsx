import {createContext, use, type ReactElement, type ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import Svg, {Path} from 'react-native-svg';

import {brandColors} from './brandColors';

export type DrawingProps = {
  width?: number;
  height?: number;
  /** Recolours a symbol, or the leading colour of an illustration. */
  fill?: string;
  style?: StyleProp<ViewStyle>;
};

export type Drawing = (props: DrawingProps) => ReactElement;

/** Leading colour of the drawings that are shown without a `fill`; the theme sets it to suit light and dark. */
export const DrawingAccent = createContext(brandColors.accent);

type Size = readonly [width: number, height: number];

type DrawingOptions = {
  /** Size on the screen when the reader gives none; the sheet's size unless told otherwise. */
  ownSize?: Size;
  /** Colour of a drawing that keeps its own in every edition and appearance. */
  color?: string;
};

/** A drawing on a sheet of the given size. With one of width and height given, the other follows. */
export function drawing(
  sheet: Size,
  draw: (accent: string) => ReactNode,
  {ownSize = sheet, color}: DrawingOptions = {},
): Drawing {
  const ratio = ownSize[0] / ownSize[1];
  return function BrandDrawing({width, height, fill, style}) {
    const accent = use(DrawingAccent);
    return (
      <Svg
        viewBox={`0 0 ${sheet[0]} ${sheet[1]}`}
        width={width ?? (height ? height * ratio : ownSize[0])}
        height={height ?? (width ? width / ratio : ownSize[1])}
        style={style}
      >
        {draw(fill ?? color ?? accent)}
      </Svg>
    );
  };
}

/**
 * A one-colour symbol: a path on the 256-unit square that all symbols share.
 * Most of the paths are those of Phosphor Icons (phosphoricons.com), under the MIT licence.
 */
export function symbol(path: string, size = 24, color?: string): Drawing {
  return drawing([256, 256], paint => <Path d={path} fill={paint} />, {ownSize: [size, size], color});
}
