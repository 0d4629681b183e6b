/*
 * Shows the products kept in the viewing history as a slider, or nothing when there are none.
 * Stored entries are converted in two ways: into inputs for the card and into the form that
 * analytics and product opening take.
 */
import {useSelector} from 'react-redux';

import {VMSlider} from '@/components/VMSlider/VMSlider';
import {historyCardInputs, reportedHistoryEntry} from '@/features/products/cardParts/productCardInputs';
import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import {useReportLists} from '@/features/products/useReportLists';
import {t} from '@/i18n';
import {getHistoryState} from '@/state/selectors';
import {SMALL_SIZE} from '@/theme/scaling';

import {useHomeSizes} from './homeSizes';
import {useOpenProduct} from './useOpenProduct';

const SOURCE = 'vizualizate recent';
const CARD_HEIGHT = 200;

/** The recently viewed products. */
export function HistorySlider() {
  const products = useSelector(getHistoryState);
  const {tileWidth} = useHomeSizes();
  const openProduct = useOpenProduct(SOURCE);
  // Called before the empty check, since a hook can't be skipped between renders. The stored list
  // goes in as it is, while the converted list is a new array on each render.
  useReportLists('home', products, [{source: SOURCE, products: products.map(reportedHistoryEntry)}]);

  if (products.length === 0) {
    return null;
  }
  return (
    <VMSlider
      title={t('product:historyProducts')}
      disableScrollOnMinItems={false}
      data={products}
      keyExtractor={({sku}) => sku}
      render={({item, index}) => (
        <ProductCard
          {...historyCardInputs(item)}
          containerStyle={{width: tileWidth, height: CARD_HEIGHT, marginLeft: SMALL_SIZE}}
          onPress={() => openProduct(reportedHistoryEntry(item), index)}
        />
      )}
    />
  );
}
