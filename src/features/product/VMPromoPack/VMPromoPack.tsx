/*
 * Shows a pack as a card: its products below each other with a plus between them, then the pack's
 * price and a cart button. The button hands all members to useAddPack, whose isAdding disables it
 * and puts a spinner in place of the cart icon until every request has ended. The same card serves
 * as the preview of all packs, where it gets a title and, if there are more, a link that passes
 * the whole bundlesData on to their screen.
 */
import {Fragment} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {BundlesData, OfferSeller} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {buttonCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {PackMember} from './PackMember';
import {useAddPack} from './useAddPack';

interface VMPromoPackProps {
  /** Its product is the first of every pack. */
  bundlesData: BundlesData;
  /**
   * Holds only the products that come with the main one, and the price of the whole pack, which is
   * shown as it is and not summed up from the members.
   */
  bundle: BundlesData['bundles'][number];
  /** Of the product's packs. */
  count: number;
  /** Stands for all packs: with a title, and the way to the others. */
  withSeeAllButton?: boolean;
  /**
   * The seller whose offer is added for each member. Without it useAddPack falls back to
   * OWN_SELLER_ID.
   */
  sellerInfo?: OfferSeller;
}

/** Products that cost less together. */
export function VMPromoPack({
  bundlesData,
  bundle,
  count,
  withSeeAllButton = false,
  sellerInfo,
}: VMPromoPackProps) {
  const {colors, roles} = useTheme();
  const navigation = useAppNavigation();
  // The product itself has to come first: position 0 gets no plus before it and can't be pressed,
  // while the others open their own pages. A pack with two further products gives three members
  // and two plus signs.
  const members = [bundlesData.product, ...bundle.products];
  const {isAdding, add} = useAddPack(members, sellerInfo);

  // The position in the key keeps members apart when a pack holds the same sku twice. A member's
  // page is pushed only while this screen has the focus, so a second quick tap doesn't stack
  // another page. With three packs the preview says "(3 pachete)" and links to them; with one it
  // shows neither the count nor the link.
  return (
    <View>
      {withSeeAllButton && (
        <Text variant="title" accessibilityRole="header" style={styles.title}>
          Cumpara impreuna
          {count !== 1 && <Text variant="body"> ({count} pachete)</Text>}
        </Text>
      )}
      <CardFrame style={styles.card}>
        {members.map((member, position) => (
          <Fragment key={`${member.sku}-${position}`}>
            {position > 0 && (
              <View aria-hidden style={[styles.plus, {backgroundColor: roles.pressed}]}>
                <VMIconFont name="plus" size={12} color={colors.callToAction} />
              </View>
            )}
            <PackMember
              member={member}
              onPress={
                position > 0
                  ? () =>
                      navigation.isFocused() &&
                      navigation.push(ScreenRoutes.Product, {
                        productSKU: member.sku,
                        productName: member.name,
                      })
                  : undefined
              }
            />
          </Fragment>
        ))}
        <View style={[styles.total, {borderTopColor: roles.divider}]}>
          <ProductPrice sellingPrice={bundle.price} />
          <Touchable
            label="Adauga pachetul in cos"
            disabled={isAdding}
            testID="addPromoPackToCart"
            style={[styles.button, {backgroundColor: colors.primaryColor}]}
            onPress={() => void add()}
          >
            {isAdding ? (
              <ActivityIndicator size="small" color={themeStyles.white} />
            ) : (
              <VMIconFont name="cart" size={20} color={themeStyles.white} />
            )}
          </Touchable>
        </View>
      </CardFrame>
      {withSeeAllButton && count > 1 && (
        <Touchable
          testID="Product/AllPacks"
          style={styles.more}
          onPress={() => navigation.navigate(ScreenRoutes.PromoPacksScreen, {bundlesData, sellerInfo})}
        >
          <Text variant="label">{t('product:viewMorePacks')}</Text>
          <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The radius of 12 is half the side of 24, which makes the plus stand in a circle.
 */
const styles = StyleSheet.create({
  title: {marginBottom: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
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
  button: {width: 48, height: 40, alignItems: 'center', justifyContent: 'center', ...buttonCorners},
  more: {minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
});
