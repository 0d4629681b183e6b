import type {ReactNode} from 'react';
import {View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {GIFT_CARD_SKU} from '@/constants/constants';
import type {CartLine} from '@/models/cart';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

import {getProductSKUForResealed, isProductResealed} from '../model/lineKinds';

interface ProductLinkProps {
  line: CartLine;
  /** For an open-box unit: scrolls to the product's open-box offers. */
  showsResealedOffers?: boolean;
  children: ReactNode;
}

/** Opens a line's product page. Gift cards have none. */
export function ProductLink({line, showsResealedOffers = false, children}: ProductLinkProps) {
  const navigation = useAppNavigation();
  return line.sku === GIFT_CARD_SKU ? (
    <View>{children}</View>
  ) : (
    <Touchable
      role="link"
      ignoresDoubleTap
      testID="Cart/Product"
      onPress={() =>
        navigation.navigate(ScreenRoutes.Product, {
          productSKU: getProductSKUForResealed(line),
          productName: line.name,
          scrollToResealedSection: showsResealedOffers && isProductResealed(line),
        })
      }
    >
      {children}
    </Touchable>
  );
}
