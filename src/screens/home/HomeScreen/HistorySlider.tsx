import {useSelector} from 'react-redux';

import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import {historyCardInputs} from '@/features/products/cardParts/productCardInputs';
import {VMSlider} from '@/components/VMSlider/VMSlider';
import {t} from '@/i18n';
import type {HistoryProduct} from '@/state/history/types';
import {getHistoryState} from '@/state/selectors';
import {SMALL_SIZE} from '@/theme/scaling';

import {useHomeSizes} from './homeSizes';
import {useOpenProduct} from './useOpenProduct';
import {useReportLists} from './useReportLists';

const SOURCE = 'vizualizate recent';
const CARD_HEIGHT = 200;

/** The history names its prices in its own way, which analytics doesn't know. */
const reported = (product: HistoryProduct) => ({
  ...product,
  price: product.finalPrice,
  regular_price: product.basePrice,
});

/** The products that were looked at last. */
export function HistorySlider() {
  const products = useSelector(getHistoryState);
  const {tileWidth} = useHomeSizes();
  const openProduct = useOpenProduct(SOURCE);
  useReportLists(products, [{source: SOURCE, products: products.map(reported)}]);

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
          onPress={() => openProduct(reported(item), index)}
        />
      )}
    />
  );
}
