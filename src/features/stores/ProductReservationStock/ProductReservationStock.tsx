import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMButton} from '@/components/VMButton/VMButton';
import {useRequest} from '@/features/requests/useRequest';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {touchArea} from '@/platform/touchArea';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {StockLine} from '../StockLine';
import {storeStock} from '../storeStock';
import {storesWithProduct} from '../storesWithProduct';
import {useShownStore} from './useShownStore';

interface ProductReservationStockProps {
  productSku: string;
  /** Whether stores sell the product at all. */
  reservationAvailability: boolean;
  /** Opens the stock of all stores. */
  onButtonPress: () => void;
}

/** The product's stock in the favourite store, with buttons to change the store and to see the stock of all stores. */
export function ProductReservationStock({reservationAvailability, ...block}: ProductReservationStockProps) {
  return reservationAvailability ? <StockBlock {...block} /> : null;
}

function StockBlock({
  productSku,
  onButtonPress,
}: Omit<ProductReservationStockProps, 'reservationAvailability'>) {
  const {colors, roles} = useTheme();
  const {shownStore, isResolving, isNearest} = useShownStore();

  return (
    <View testID="Product/StoreStock" style={[styles.block, {backgroundColor: roles.surface}]}>
      <View style={styles.row}>
        {isResolving ? (
          <View style={styles.store}>
            <LinePlaceholder />
          </View>
        ) : (
          <View style={styles.store}>
            {shownStore && !isNearest && (
              <Icons.LocationHeart width={16} height={16} fill={colors.primaryColor} />
            )}
            <Text variant="body" numberOfLines={shownStore ? 1 : 2} style={styles.text}>
              {shownStore?.storeName ?? 'Verifica stocul din magazin, pentru ridicare imediata, gratuit.'}
            </Text>
          </View>
        )}
        <Touchable
          label="Schimba magazinul favorit"
          ignoresDoubleTap
          testID="Product/ChangeStore"
          {...changeArea}
          onPress={() => navigateTo(ScreenRoutes.ShopsListScreen)}
        >
          <Icons.Repeat width={22} height={22} fill={colors.primaryColor} />
        </Touchable>
      </View>
      {shownStore && <StockInStore sku={productSku} storeId={shownStore.storeId} />}
      <VMButton
        accessabilityLabel="Product/StoresStock"
        disabled={isResolving}
        buttonStyle={[styles.button, {borderColor: colors.secondaryColor}]}
        disabledStyle={{backgroundColor: 'transparent', borderColor: colors.disabledSecondaryColor}}
        buttonTextStyle={[styles.buttonText, {color: roles.text}]}
        onPress={onButtonPress}
      >
        {shownStore ? 'Vezi stocul in alte magazine' : 'Vezi stocul in magazine'}
      </VMButton>
    </View>
  );
}

function StockInStore({sku, storeId}: {sku: string; storeId: number}) {
  const {colors} = useTheme();
  const {data: stores, isLoading} = useRequest(
    ['storesWithProduct', sku, storeId],
    () => storesWithProduct(sku),
    {isPublic: true},
  );
  if (isLoading) {
    return <LinePlaceholder />;
  }
  if (!stores) {
    return null;
  }
  const store = stores.find(({id}) => id === storeId);
  const quantity = store ? store.qty : 0;
  const stock = storeStock(quantity);
  if (stock) {
    return <StockLine text={stock.text} color={stock.isPlenty ? colors.green : colors.orange} />;
  }
  return quantity === 0 ? (
    <StockLine text="stoc epuizat in acest magazin" color={colors.primaryColor} />
  ) : null;
}

const LinePlaceholder = () => (
  <SkeletonContent isOnSurface isLoading layout={[{width: '100%', height: 20}]} />
);

const changeArea = touchArea({top: 5, bottom: 5, left: 5, right: 5});

const styles = StyleSheet.create({
  block: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE, ...leafCorners},
  row: {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SIZE},
  store: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5},
  text: {flexShrink: 1},
  button: {height: 40, paddingVertical: 0, backgroundColor: 'transparent', borderWidth: 2},
  buttonText: {fontSize: 12},
});
