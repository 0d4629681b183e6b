import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMCompareIcon} from '@/components/VMCompareIcon/VMCompareIcon';
import {VMWishlistIcon} from '@/components/VMWishlistIcon/VMWishlistIcon';
import {buildSettings} from '@/config/buildSettings';
import type {CatalogProduct} from '@/models/product';
import {getCompareProductsState} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {VivinoWidget} from './VivinoWidget';
import {VMEnergyClass} from './VMEnergyClass';
import {attributeValue} from '../../attributes';

export interface GalleryActions {
  onFavorite: () => void;
  /** Undefined for products that can't be compared. */
  onCompare?: () => void;
  onShare: () => void;
}

interface GalleryCornersProps extends GalleryActions {
  product: CatalogProduct;
  isProductInWishlist: boolean;
  outOfCatalog: boolean;
  isSpecialCampaign: boolean;
}

/** The product's id in the wine-rating service; undefined in editions without it. */
const wineIdOf = (product: CatalogProduct): string | undefined =>
  buildSettings.WINE_WIDGET_SCRIPT ? attributeValue(product, 'vivino_id') : undefined;

const energyLabelOf = ({energy_class, energy_class_image}: CatalogProduct) =>
  energy_class && energy_class_image && !energy_class_image.includes('no_selection')
    ? {energyType: energy_class, energyImage: energy_class_image}
    : undefined;

/** The badges and buttons over the gallery's corners. */
export function GalleryCorners({
  product,
  isProductInWishlist,
  outOfCatalog,
  isSpecialCampaign,
  onFavorite,
  onCompare,
  onShare,
}: GalleryCornersProps) {
  const {colors, isDark, roles} = useTheme();
  const isCompared = useSelector(getCompareProductsState).some(({sku}) => sku === product.sku);
  const wineId = wineIdOf(product);
  const energyLabel = energyLabelOf(product);
  const isRightCornerTaken = isSpecialCampaign || Boolean(wineId) || Boolean(energyLabel);

  const shareButton = (
    <Touchable
      label="Distribuie"
      testID="Product/Share"
      ignoresDoubleTap
      style={[styles.share, {backgroundColor: isDark ? colors.primaryBlack : colors.lightGray2}]}
      onPress={onShare}
    >
      <Icons.Share width={20} height={20} fill={isDark ? roles.text : colors.black} />
    </Touchable>
  );

  return (
    <>
      <View style={styles.left}>
        <Touchable
          label={isProductInWishlist ? 'Sterge din favorite' : 'Adauga la favorite'}
          isPressed={isProductInWishlist}
          testID="Product/Favorite"
          disabled={outOfCatalog}
          style={outOfCatalog && styles.faded}
          onPress={onFavorite}
        >
          <VMWishlistIcon large isFavorite={isProductInWishlist} />
        </Touchable>
        {onCompare && (
          <Touchable
            label="Compara"
            isPressed={isCompared}
            testID="Product/Compare"
            disabled={outOfCatalog}
            style={outOfCatalog && styles.faded}
            onPress={onCompare}
          >
            <VMCompareIcon large productInCompareList={isCompared} />
          </Touchable>
        )}
        {isRightCornerTaken && shareButton}
      </View>
      <View style={styles.right}>
        {isSpecialCampaign && <Icons.BlackFridayLabel width={124} height={36} />}
        {wineId && <VivinoWidget vintage_id={wineId} />}
        {energyLabel && <VMEnergyClass {...energyLabel} productName={product.name} />}
        {!isRightCornerTaken && shareButton}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  left: {position: 'absolute', top: DEFAULT_SIZE, left: DEFAULT_SIZE, zIndex: 1, gap: 5},
  right: {
    position: 'absolute',
    top: DEFAULT_SIZE,
    right: DEFAULT_SIZE,
    zIndex: 1,
    alignItems: 'flex-end',
    gap: SMALL_SIZE,
  },
  share: {width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20},
  faded: {opacity: 0.4},
});
