import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {CartIconButton} from '@/features/cart/addToCart/CartIconButton';
import type {BundleMember, BundlesData, OfferSeller} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {PackMember} from './PackMember';
import {useAddPack} from './useAddPack';

interface PackCardProps {
  /** The product whose page it is: the first of each pack. */
  product: BundleMember;
  pack: BundlesData['bundles'][number];
  sellerInfo?: OfferSeller;
}

/** Products that cost less together, and the button that buys them all. */
export function PackCard({product, pack, sellerInfo}: PackCardProps) {
  const {colors, roles} = useTheme();
  const navigation = useAppNavigation();
  const {isAdding, add} = useAddPack([product, ...pack.products], sellerInfo);

  const open = ({sku, name}: BundleMember) => {
    if (navigation.isFocused()) {
      navigation.push(ScreenRoutes.Product, {productSKU: sku, productName: name});
    }
  };

  return (
    <CardFrame style={styles.card}>
      <PackMember member={product} />
      {pack.products.map((member, position) => (
        <Fragment key={`${member.sku}-${position}`}>
          <View aria-hidden style={[styles.plus, {backgroundColor: roles.pressed}]}>
            <VMIconFont name="plus" size={12} color={colors.callToAction} />
          </View>
          <PackMember member={member} onPress={() => open(member)} />
        </Fragment>
      ))}
      <View style={[styles.total, {borderTopColor: roles.divider}]}>
        <ProductPrice sellingPrice={pack.price} />
        <CartIconButton
          label="Adauga pachetul in cos"
          isAdding={isAdding}
          testID="addPromoPackToCart"
          onPress={() => void add()}
        />
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  plus: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 20,
    borderRadius: 12,
  },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: SMALL_SIZE,
    paddingTop: SMALL_SIZE,
    borderTopWidth: 1,
  },
});
