import {useSelector} from 'react-redux';

import {ProductCard} from '@/components/ProductCard/ProductCard';
import {VMSlider} from '@/components/VMSlider/VMSlider';
import {ZIVUZER_PRODUCT_TYPE_ID} from '@/constants/constants';
import {t} from '@/i18n';
import {getHistoryState} from '@/state/selectors';
import {SMALL_SIZE} from '@/theme/scaling';

import {useHomeSizes} from './homeSizes';
import {useOpenProduct} from './useOpenProduct';
import {useReportLists} from './useReportLists';

const SOURCE = 'vizualizate recent';
const CARD_HEIGHT = 200;

/** The products that were looked at last. */
export function HistorySlider() {
  const products = useSelector(getHistoryState);
  const {tileWidth} = useHomeSizes();
  const openProduct = useOpenProduct(SOURCE);
  useReportLists(products, [{source: SOURCE, products}]);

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
          inHistory
          product={item}
          productSKU={item.sku}
          description={item.name}
          imageURI={item.image}
          stockType={item.stockStatus}
          pickupAvailable={item.pickup_is_in_stock}
          basePrice={item.basePrice}
          sellingPrice={item.finalPrice}
          isPrepayProduct={item.type_id === ZIVUZER_PRODUCT_TYPE_ID}
          containerStyle={{width: tileWidth, height: CARD_HEIGHT, marginLeft: SMALL_SIZE}}
          onPress={() => openProduct(item, index)}
        />
      )}
    />
  );
}
