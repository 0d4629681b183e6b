import {useWindowDimensions} from 'react-native';

import {VMOtherOffers} from '@/components/VMOtherOffers/VMOtherOffers';
import {productCardInputs} from '@/features/products/cardParts/productCardInputs';
import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import type {ProductListItem} from '@/models/catalogue';
import type {CrossSellTab} from '@/models/product';
import {SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {useCardWidth} from './useCardWidth';

const CARD_HEIGHT = 315;
const NOT_FOR_SALE = 3; // in `stockStatus`

/** Keeps the groups expanded or collapsed across remounts. */
const openTabs = new WeakSet<CrossSellTab>();

interface AccessoriesProps {
  tabs: readonly CrossSellTab[];
  /** Name of the list in events. */
  source: string;
  onOpen: (product: ProductListItem, index: number) => void;
  /** Called after a group has expanded, with its index and its offset within this component. */
  onExpand?: (index: number, offset: number) => void;
  onCollapse?: (index: number) => void;
}

/** Accessories of a product in expandable groups. */
export function Accessories({tabs, source, onOpen, onExpand, onCollapse}: AccessoriesProps) {
  const {isTablet} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  const smallestWidth = useCardWidth();
  const shown = tabs.filter(({products}) => products.length > 0);
  const width = isTablet ? smallestWidth : Math.max(windowWidth / 2.2 - 20, smallestWidth);

  return (
    <VMOtherOffers
      title="Accesorii"
      data={shown.map(tab => ({tab_name: tab.title, products: tab.products, isExpanded: openTabs.has(tab)}))}
      renderOtherOffers={({item, index, itemDisabled}) => (
        <ProductCard
          {...productCardInputs(item)}
          index={index}
          category={source}
          disabled={item.stockStatus === NOT_FOR_SALE}
          openItemDisabled={itemDisabled}
          containerStyle={{width, height: CARD_HEIGHT, marginLeft: SMALL_SIZE}}
          onPress={() => onOpen(item, index)}
        />
      )}
      onExpandItem={(index, offset) => {
        openTabs.add(shown[index]);
        onExpand?.(index, offset);
      }}
      onCollapseItem={index => {
        openTabs.delete(shown[index]);
        onCollapse?.(index);
      }}
    />
  );
}
