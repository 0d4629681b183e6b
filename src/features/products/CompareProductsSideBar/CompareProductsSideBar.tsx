/*
 * Shows the products picked for comparison as a floating column that can remove one, scan for
 * another or open the comparison. The list lives in the Redux store: the bar selects it,
 * dispatches deletions and draws itself again when the list changes. Its only local state is its
 * own measured height, which feeds back into its position so that a tall bar stays below the
 * header. With an empty list nothing is drawn.
 */
import {useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {Touchable} from '@/components/Touchable/Touchable';
import {COMPARE_PRODUCTS_LIMIT} from '@/constants/constants';
import {openScanner} from '@/features/search/VMSearch/openScanner';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {deleteCompareProductStart} from '@/state/compare/actions';
import {loadingStart} from '@/state/general/actions';
import {getCompareProductsState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {leafCorners} from '@/theme/leafCorners';
import {useTheme} from '@/theme/useTheme';
import {getImagePath} from '@/utils/images';

import {CompareImage} from './CompareImage';

/**
 * Applies when the caller gives no distance, or 0. The lower safe area is added to it, but not to
 * a distance that the caller gives.
 */
const DEFAULT_BOTTOM = 160;
/** The bar must not cover the header's buttons. */
const HEADER_HEIGHT = 60;

interface CompareProductsSideBarProps {
  /** Distance from the bottom of the screen. */
  containerBottom?: number;
}

/** The products to compare, in a bar at the right edge of the screen. */
export function CompareProductsSideBar({containerBottom}: CompareProductsSideBarProps) {
  const {colors, isDark, roles} = useTheme();
  const {top, bottom} = useSafeAreaInsets();
  const {height: windowHeight} = useWindowDimensions();
  // Stays 0 until the first layout is reported, so the first position is worked out without the
  // bar's height. Adding or removing a product changes the height and moves the limit again. A
  // report with the same height changes no state, so this settles.
  const [height, setHeight] = useState(0);
  const addMessage = useAddMessage();
  const dispatch = useAppDispatch();
  const products = useSelector(getCompareProductsState);
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // at every render.
  if (products.length === 0) {
    return null;
  }

  // A single product has nothing to be compared with, so the button is then disabled and faded.
  const canCompare = products.length > 1;
  const compare = () => {
    navigateTo(ScreenRoutes.CompareScreen, {skus: products.map(({sku}) => sku)});
    dispatch(loadingStart());
  };

  // The smaller distance wins. With a window of 800, a top inset of 40 and a bar of 300, the limit
  // is 800 - 40 - 60 - 300 = 400, so a default of 160 + 34 = 194 holds. A bar of 600 lowers the
  // limit to 100 and is placed there.
  return (
    <View
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.bar,
        {
          bottom: Math.min(
            containerBottom || DEFAULT_BOTTOM + bottom,
            windowHeight - top - HEADER_HEIGHT - height,
          ),
        },
        {backgroundColor: roles.surface},
        isDark && [styles.darkBar, {borderColor: roles.divider}],
      ]}
    >
      {products.map(product => (
        <CompareImage
          key={product.sku}
          imageUrl={getImagePath(product.small_image)}
          name={product.name}
          onDelete={() => dispatch(deleteCompareProductStart(product))}
        />
      ))}
      {products.length < COMPARE_PRODUCTS_LIMIT && (
        <Touchable
          label="Scaneaza un produs"
          testID="Compare/Scan"
          style={[styles.scanner, {borderColor: colors.lightGray}]}
          onPress={() => openScanner(addMessage, 'info')}
        >
          <Icons.BarcodeScanner width={28} height={28} fill={colors.primaryColor} />
        </Touchable>
      )}
      <Touchable
        label="Compara produsele"
        testID="Compare/Open"
        disabled={!canCompare}
        style={[styles.compare, {backgroundColor: colors.primaryColor}, !canCompare && styles.faded]}
        onPress={compare}
      >
        <Icons.CompareIcon width={18} height={18} fill={colors.white} />
      </Touchable>
    </View>
  );
}

/**
 * The gap and the padding of 10 leave room for the crosses, which stick out 7 points from the
 * thumbnails. The dark bar has no right border because that side lies against the screen's edge.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    zIndex: 10,
    gap: 10,
    padding: 10,
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    shadowColor: '#000',
    shadowOffset: {width: 0, height: 2},
    shadowOpacity: 0.2,
    shadowRadius: 6,
    elevation: 6,
  },
  darkBar: {borderWidth: 2, borderRightWidth: 0},
  scanner: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
  },
  compare: {
    width: 48,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    ...leafCorners,
  },
  faded: {opacity: 0.4},
});
