/*
 * Shows one product feed as a titled slider and reports it to analytics. The same source name is
 * given to the list report and to the opening of a product, which ties a press to its list.
 */
import {VMSlider} from '@/components/VMSlider/VMSlider';
import {useReportLists} from '@/features/products/useReportLists';
import type {ProductListItem} from '@/models/catalogue';

import {FeedCard} from './FeedCard';
import {useOpenProduct} from './useOpenProduct';

interface FeedSliderProps {
  title: string;
  /** The list's name in analytics events. */
  source: string;
  products: readonly ProductListItem[];
}

/**
 * The position is part of the key because a feed may repeat a product: "A1" at 0 and 3 gives
 * "A1_0" and "A1_3".
 */
export function FeedSlider({title, source, products}: FeedSliderProps) {
  const openProduct = useOpenProduct(source);
  useReportLists('home', products, [{source, products}]);

  return (
    <VMSlider
      title={title}
      withProgressIndicator
      disableScrollOnMinItems={false}
      data={products}
      keyExtractor={({sku}, position) => `${sku}_${position}`}
      render={({item, index}) => <FeedCard product={item} onPress={() => openProduct(item, index)} />}
    />
  );
}
