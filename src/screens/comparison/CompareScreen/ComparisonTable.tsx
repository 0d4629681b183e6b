import {useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {averageRating, productCardInputs} from '@/features/products/cardParts/productCardInputs';
import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import {useGuestFavorite} from '@/features/products/useGuestFavorite';
import {t} from '@/i18n';
import type {ComparedProduct} from '@/models/catalogue';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {sectionsOf} from './comparison';
import {ComparisonTableSection} from './ComparisonTableSection';

const LABEL_WIDTH = 120;
/** Space for the cards above the first section. On small phones their texts may need more. */
const CARDS_HEIGHT = 300;
/** How far the table is scrolled when the cards become small. */
const COLLAPSE_OFFSET = 20;
/** Even a short table can be scrolled so far that the cards become small. */
const SPARE_SCROLL = 160;

interface ComparisonTableProps {
  headerData: ComparedProduct[];
  height: number;
  /** Without it the products can't be removed. */
  deleteSku?: (sku: string) => void;
}

/** The products' cards, and below them their properties. All of it is scrolled sideways together. */
export function ComparisonTable({headerData, height, deleteSku}: ComparisonTableProps) {
  const {roles} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  const [isCollapsed, setIsCollapsed] = useState(false);
  const [cardsHeight, setCardsHeight] = useState(CARDS_HEIGHT);
  const toggleFavorite = useGuestFavorite('info', t('misc:login'));
  const cellWidth = windowWidth / 2 - 19;

  return (
    <ScrollView horizontal bounces={false} showsHorizontalScrollIndicator={false}>
      <View style={{height}}>
        <ScrollView
          // Has no links, so the keyboard has to reach the table itself to scroll it.
          tabIndex={0}
          testID="Compare/Table"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({nativeEvent}) => setIsCollapsed(nativeEvent.contentOffset.y > COLLAPSE_OFFSET)}
          contentContainerStyle={[
            styles.sections,
            {paddingTop: cardsHeight, minHeight: height + SPARE_SCROLL},
          ]}
        >
          {sectionsOf(headerData).map(section => (
            <ComparisonTableSection
              key={section.name}
              section={section}
              headerCellWidth={LABEL_WIDTH}
              cellWidth={cellWidth}
            />
          ))}
        </ScrollView>
        <View
          style={[styles.strip, {backgroundColor: roles.page}]}
          onLayout={({nativeEvent}) => setCardsHeight(Math.max(cardsHeight, nativeEvent.layout.height))}
        >
          <Text variant="label" style={styles.stripLabel}>
            {t('products:compareProducts')}
          </Text>
          {headerData.map(product => (
            <View key={product.sku} style={{width: cellWidth}}>
              <ProductCard
                {...productCardInputs(product)}
                rating={averageRating(product.reviews_value, product.reviews_count)}
                inCompare
                disabled={product.stock_status === 0 && product.pickup_is_in_stock !== 1}
                showAddToCart={!isCollapsed}
                scrolledDown={isCollapsed}
                openItemDisabled
                deleteFromCompare={deleteSku !== undefined}
                deleteCompareFn={deleteSku}
                toggleFavorite={toggleFavorite}
              />
            </View>
          ))}
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sections: {paddingLeft: DEFAULT_SIZE, paddingBottom: MEDIUM_SIZE},
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    paddingVertical: DEFAULT_SIZE,
    paddingLeft: DEFAULT_SIZE,
  },
  stripLabel: {width: LABEL_WIDTH, marginRight: 20},
});
