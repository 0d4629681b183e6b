/*
 * Lays out one line of a campaign's products, either several narrow cards side by side or a wide
 * one across the line. The first product decides the kind of card for the whole line, so lines
 * must come already grouped by `display_type`. `campaignCardInputs` turns each product into card
 * props, and the line adds the actions, which are partly withheld for a teaser.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {ListProductCard} from '@/features/products/ListProductCard/ListProductCard';
import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import type {PromotionProduct} from '@/models/promotions';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {campaignCardInputs} from './campaignCardInputs';

export interface LineActions {
  onPressProduct: (product: PromotionProduct) => void;
  compare: (product: PromotionProduct) => void;
  toggleFavorite: () => void;
  showAddCartButton: boolean;
  /** Nothing can be opened, compared or bought yet. */
  isTeaserPromo: boolean;
}

interface PromotionProductLineProps extends LineActions {
  line: readonly PromotionProduct[];
}

/** Products of a campaign beside each other, or a single wide one. */
export function PromotionProductLine({
  line,
  onPressProduct,
  compare,
  toggleFavorite,
  showAddCartButton,
  isTeaserPromo,
}: PromotionProductLineProps) {
  const {colors, isKelda, isTablet} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  // A fixed width keeps the cards of a half-filled line as wide as the others. A window of 390
  // gives 175 on a phone, and one of 768 gives 238 on a tablet.
  const width = isTablet ? windowWidth / 3 - 18 : windowWidth / 2 - 20;
  // The line must hold at least one product, since an empty one would throw here.
  const isWide = line[0].display_type === 1;
  const Card = isWide ? ListProductCard : ProductCard;
  // Drawn around wide cards only; `isWide && frame` yields `false` for narrow ones, which a style
  // array ignores.
  const frame = {borderWidth: 2, borderColor: isKelda ? colors.labelsColor : colors.yellow_1};

  return (
    <View style={styles.line}>
      {line.map(product => (
        <View key={product.sku} style={isWide ? styles.wide : {width}}>
          <Card
            {...campaignCardInputs(product)}
            showAddToCart={showAddCartButton && !isTeaserPromo}
            onPress={isTeaserPromo ? undefined : () => onPressProduct(product)}
            compare={isTeaserPromo ? undefined : () => compare(product)}
            toggleFavorite={toggleFavorite}
            containerStyle={[styles.card, isWide && frame]}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', gap: SMALL_SIZE, marginTop: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
  wide: {flex: 1},
  card: {width: '100%'},
});
