import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {themeStyles} from '@/theme/palettes';
import {useTheme} from '@/theme/useTheme';
import {getStockText, UNKNOWN_STOCK} from '@/utils/stock';

/** A stock text and its colour. Unknown texts have no colour. */
export type StockStyle = {status: string; color?: string};

const COLORS: Readonly<Record<string, string | undefined>> = {
  'stoc epuizat': themeStyles.outOfStock,
  'in stoc': themeStyles.inStock,
  'in stoc furnizor': themeStyles.preorderDateOrange,
  precomanda: themeStyles.preorderDateOrange,
  'expus in magazin': themeStyles.inStoresStock,
};

/** For a stock text from the backend. */
export const generateStockLabel = (status: string): StockStyle => ({status, color: COLORS[status]});

export const generateStockStyle = (...stock: Parameters<typeof getStockText>): Required<StockStyle> => {
  const [code, pickup, , resealed, exposed] = stock;
  const status = getStockText(...stock);
  if (resealed) {
    return {status, color: themeStyles.inStock};
  }
  // Without the release date, which is part of the text but doesn't change the colour.
  const color = COLORS[getStockText(code, pickup, undefined, false, exposed)];
  return {status, color: color ?? themeStyles.disabledColor};
};

/** The red of products that are out of stock isn't readable in dark mode. */
export function useReadableStockColor(color: string | undefined) {
  const {roles} = useTheme();
  return color === themeStyles.outOfStock ? roles.outOfStock : color;
}

const StockIcon = ({color, style}: {color: string | undefined; style?: StyleProp<TextStyle>}) => (
  <VMIconFont name="star" size={13} color={useReadableStockColor(color)} style={style} />
);

export const generateStockIconLabel = (status: string, key?: string) => (
  <StockIcon key={key} color={COLORS[status]} />
);

/** The coloured star before a stock text. Open-box products have none. */
export const generateStockIcon = (
  stock: number | null | undefined,
  key?: string,
  pickup?: number,
  resealed = false,
  exposed = false,
) => {
  if (resealed) {
    return null;
  }
  const {status, color} = generateStockStyle(stock, pickup, undefined, false, exposed);
  return (
    <StockIcon key={key} color={status === UNKNOWN_STOCK ? themeStyles.blue : color} style={styles.icon} />
  );
};

/** Makes products that are out of stock half transparent. */
export const opacityByStock = (stock: number | null | undefined) => ({opacity: stock === 0 ? 0.5 : 1});

const styles = StyleSheet.create({icon: {top: 1}});
