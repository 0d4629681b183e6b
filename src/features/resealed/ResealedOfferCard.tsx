import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {CardFrame} from '@/components/Card/CardFrame';
import {PictureField} from '@/components/PictureField/PictureField';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {VMImage} from '@/components/VMImage/VMImage';
import {OWN_SELLER_ID} from '@/config/buildSettings';
import {AddOfferButton} from '@/features/cart/addToCart/AddOfferButton';
import {BenefitMenu} from '@/features/products/benefits/BenefitMenu';
import {t} from '@/i18n';
import type {ProductBenefit, ResealedOffer} from '@/models/product';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** For analytics. */
const PLACE = {location: 'Produse resigilate', contentGroup: 'product lists'};

interface ResealedOfferCardProps {
  resealedProduct: ResealedOffer;
  /** The product's picture, the same for all offers. */
  imageURI?: string;
  productFullName?: string;
  resealedLabel?: ProductBenefit;
}

/** An open-box unit: its price next to that of a new product, its condition, and its store. */
export function ResealedOfferCard({
  resealedProduct: offer,
  imageURI,
  productFullName,
  resealedLabel,
}: ResealedOfferCardProps) {
  const {roles} = useTheme();
  const {price, stock, resealed_reasons: reasons = []} = offer;
  const isForSale = stock.status === 1 || stock.available_in_store === 1;
  return (
    <CardFrame style={styles.card}>
      <View style={styles.offer}>
        {imageURI && (
          <PictureField>
            <VMImage source={{uri: imageURI}} resizeMode="contain" width={60} style={styles.image} />
          </PictureField>
        )}
        <ProductPrice
          resealed
          withDifferenceResealed
          sellingPrice={price.selling_price}
          basePrice={price.base_price}
        />
        {isForSale && (
          <AddOfferButton
            withLoader
            product={{
              sku: offer.sku,
              resealed_code: offer.resealed_code,
              quantity: 1,
              // Open-box units are always sold by the shop, whoever sells the new product.
              seller_id: OWN_SELLER_ID,
            }}
            report={{productName: productFullName, place: PLACE}}
            label={t('misc:addToCart')}
            testID="Resealed/AddToCart"
          />
        )}
      </View>
      <View style={[styles.divider, {backgroundColor: roles.divider}]} />
      {reasons.length > 0 && <Text variant="body">{reasons.join('. ')}</Text>}
      {resealedLabel && (
        <View style={styles.label}>
          <BenefitMenu benefits={[resealedLabel]} glyph="hasArrow" />
        </View>
      )}
      <StoreOfOffer store={stock.store_availability_location} />
    </CardFrame>
  );
}

function StoreOfOffer({store}: {store: ResealedOffer['stock']['store_availability_location']}) {
  const {colors} = useTheme();
  const {favoriteStore} = useGeneralState();
  const isFavorite = favoriteStore?.storeId === store.id;
  return (
    <View>
      <View style={styles.store}>
        <Text variant="body">{t('product:resealedAvailableIn')}:</Text>
        {isFavorite && <Icons.LocationHeart width={16} height={16} fill={colors.primaryColor} />}
        <Text variant="label" tone={isFavorite ? 'primary' : 'normal'}>
          {store.name}
        </Text>
      </View>
      <Text variant="body" tone="muted">
        {store.address}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  offer: {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SIZE},
  image: {width: 60, height: 60},
  divider: {height: 1},
  // The row has its own margin.
  label: {marginVertical: -SMALL_SIZE, marginHorizontal: -DEFAULT_SIZE},
  store: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5},
});
