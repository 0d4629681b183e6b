/*
 * Shows groups of other offers as expandable sections with product cards. The same groups go to
 * the report hook and to the section list, so reports and screen describe the same content. A card
 * press opens the product with its index, while expanding and collapsing are passed to the parent.
 */
import {VMOtherOffers} from '@/components/VMOtherOffers/VMOtherOffers';
import {useReportLists} from '@/features/products/useReportLists';
import {t} from '@/i18n';
import type {ProductFeeds} from '@/state/home/types';

import {FeedCard} from './FeedCard';
import {useOpenProduct} from './useOpenProduct';

interface OtherOffersProps {
  groups: ProductFeeds['containers'];
  /** Called with the group's offset within this block. */
  onExpand: (y: number) => void;
  onCollapse: () => void;
}

export function OtherOffers({groups, onExpand, onCollapse}: OtherOffersProps) {
  const openProduct = useOpenProduct('alte oferte');
  // A group without `products` is reported as an empty list, so the reported lists keep the same
  // order and number as `groups`.
  useReportLists(
    'home',
    groups,
    groups.map(({tab_name, products}) => ({source: tab_name, products: products ?? []})),
  );

  return (
    <VMOtherOffers
      title={t('home:otherOffers')}
      data={groups}
      renderOtherOffers={({item, index, itemDisabled}) => (
        <FeedCard product={item} openItemDisabled={itemDisabled} onPress={() => openProduct(item, index)} />
      )}
      onExpandItem={(_, y) => onExpand(y)}
      onCollapseItem={onCollapse}
    />
  );
}
