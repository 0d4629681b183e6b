/*
 * Shows the accessories, three lists of recommendations and the recently viewed products around
 * one product. The lists come from the store by the sku of the page, except for the history, which
 * is shared by all products. The lists of recommendations and the history are reported for events
 * whether or not they are visible here, and rendering then picks the blocks by visibleFields,
 * prepayProduct and content. Data has to be requested elsewhere, since this component only reads
 * it.
 */
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {reportedHistoryEntry} from '@/features/products/cardParts/productCardInputs';
import {useReportLists} from '@/features/products/useReportLists';
import {Accessories} from '@/features/relatedProducts/Accessories';
import {t} from '@/i18n';
import {
  getAlsoBoughtStateBySku,
  getBoughtTogetherProductsBySku,
  getCrossSellTabsBySku,
  getHistoryState,
  getUpSellStateBySku,
} from '@/state/selectors';
import {MEDIUM_SIZE} from '@/theme/scaling';

import {RecentlyViewed, RECENTLY_VIEWED} from './RecentlyViewed';
import {RelatedSlider} from './RelatedSlider';
import {useOpenRelated} from './useOpenRelated';

/**
 * Names the blocks that a caller can choose through visibleFields.
 */
type RelatedField = 'crossSell' | 'upSell' | 'alsoBought' | 'boughtTogether' | 'history';

/**
 * These four names identify the lists in events. They are separate from the titles on the screen,
 * so changing a title leaves the events as they are.
 */
const ACCESSORIES = 'alte oferte';
const SIMILAR = 'produse similare';
const OTHERS_BOUGHT = 'alti vizitatori au cumparat';
const BOUGHT_TOGETHER = 'cumparate frecvent impreuna';

/** A constant, so that a missing list doesn't change with each render. */
const nothing: never[] = [];

interface VMRelatedProductsProps {
  /** The product of the page. */
  productSKU: string;
  /** Top-ups have no accessories. */
  prepayProduct: boolean;
  /** By default all. Their order on the screen is fixed. */
  visibleFields?: readonly RelatedField[];
  compare: (product: {sku: string}) => void;
  /** Called after a group of accessories has expanded, with its index and its offset within this component. */
  onExpandCrossSellItem?: (index: number, offset: number) => void;
  /**
   * Gets the index alone, since a collapsed group needs no offset.
   */
  onCollapseCrossSellItem?: (index: number) => void;
}

/** Accessories, recommendations and recently viewed products. */
export function VMRelatedProducts({
  productSKU,
  prepayProduct,
  visibleFields,
  compare,
  onExpandCrossSellItem,
  onCollapseCrossSellItem,
}: VMRelatedProductsProps) {
  const accessories = useSelector(getCrossSellTabsBySku(productSKU)) ?? nothing;
  const similar = useSelector(getUpSellStateBySku(productSKU)) ?? nothing;
  const othersBought = useSelector(getAlsoBoughtStateBySku(productSKU)) ?? nothing;
  const boughtTogether = useSelector(getBoughtTogetherProductsBySku(productSKU)) ?? nothing;
  const history = useSelector(getHistoryState);
  // Accessories takes its opener from here, whereas each slider creates its own from its source.
  const openAccessory = useOpenRelated(ACCESSORIES);
  // On the page of A1, a history of A1 and V leaves V.
  const viewedBefore = history.filter(({sku}) => sku !== productSKU);

  // All lists, also those that only another instance on the page shows.
  useReportLists('product details', similar, [{source: SIMILAR, products: similar}]);
  useReportLists('product details', othersBought, [{source: OTHERS_BOUGHT, products: othersBought}]);
  useReportLists('product details', boughtTogether, [{source: BOUGHT_TOGETHER, products: boughtTogether}]);
  // The second argument is the history from the store and not viewedBefore, because the filter
  // creates a new array with each render. If A1 is the only viewed product, the reported list is
  // empty but mayBeEmpty is true. With no history at all it is false.
  useReportLists('home', history, [
    {
      source: RECENTLY_VIEWED,
      products: viewedBefore.map(reportedHistoryEntry),
      // The history may hold this product alone.
      mayBeEmpty: history.length > 0,
    },
  ]);

  // Without visibleFields the result is undefined and becomes true, so every block is allowed. An
  // empty array allows none.
  const shows = (field: RelatedField) => visibleFields?.includes(field) ?? true;

  // A top-up keeps only the similar products and the history. The history needs two entries: one
  // may be the product of the page, and the other then remains to be shown. The sliders hide
  // themselves when their list is empty, so only the accessories are tested for length here.
  return (
    <View style={styles.blocks}>
      {shows('crossSell') && accessories.length > 0 && !prepayProduct && (
        <Accessories
          tabs={accessories}
          source={ACCESSORIES}
          onOpen={openAccessory}
          onExpand={onExpandCrossSellItem}
          onCollapse={onCollapseCrossSellItem}
        />
      )}
      {shows('upSell') && (
        <RelatedSlider
          title={t('product:similarProducts')}
          source={SIMILAR}
          products={similar}
          compare={compare}
        />
      )}
      {shows('alsoBought') && !prepayProduct && (
        <RelatedSlider
          title={t('product:othersBought')}
          source={OTHERS_BOUGHT}
          products={othersBought}
          compare={compare}
        />
      )}
      {shows('boughtTogether') && !prepayProduct && (
        <RelatedSlider
          title="Cumparate frecvent impreuna"
          source={BOUGHT_TOGETHER}
          products={boughtTogether}
          compare={compare}
        />
      )}
      {shows('history') && history.length > 1 && <RecentlyViewed products={viewedBefore} compare={compare} />}
    </View>
  );
}

/**
 * The gap applies between rendered blocks only, so a hidden one leaves no empty space.
 */
const styles = StyleSheet.create({blocks: {gap: MEDIUM_SIZE}});
