import {StyleSheet, View} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {themeStyles} from '@/theme/palettes';
import {getStockText, UNKNOWN_STOCK} from '@/utils/stock';

/** A stock text and its colour; a text that the app doesn't know has none. */
export type StockStyle = {status: string; color?: string};

const COLORS: Readonly<Record<string, string | undefined>> = {
  'stoc epuizat': themeStyles.outOfStock,
  'in stoc': themeStyles.inStock,
  'in stoc furnizor': themeStyles.preorderDateOrange,
  precomanda: themeStyles.preorderDateOrange,
  'expus in magazin': themeStyles.inStoresStock,
};

/** For a stock text that comes ready from the server. */
export const generateStockLabel = (status: string): StockStyle => ({status, color: COLORS[status]});

export const generateStockStyle = (...stock: Parameters<typeof getStockText>): Required<StockStyle> => {
  const [code, pickup, , resealed, exposed] = stock;
  const status = getStockText(...stock);
  if (resealed) {
    return {status, color: themeStyles.inStock};
  }
  // The colour is that of the plain text: a pre-order keeps its colour when the text gives its release day.
  const color = COLORS[getStockText(code, pickup, undefined, false, exposed)];
  return {status, color: color ?? themeStyles.disabledColor};
};

const star = (color: string | undefined, key?: string) => (
  <VMIconFont key={key} name="star" size={13} color={color} />
);

export const generateStockIconLabel = (status: string, key?: string) => star(COLORS[status], key);

/** The coloured star before a stock text; a resealed product has none. */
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
    <View key={key} style={styles.icon}>
      {star(status === UNKNOWN_STOCK ? themeStyles.blue : color)}
    </View>
  );
};

/** Fades what is out of stock. */
export const opacityByStock = (stock: number | null | undefined) => ({opacity: stock === 0 ? 0.5 : 1});

const styles = StyleSheet.create({icon: {top: 1}});
