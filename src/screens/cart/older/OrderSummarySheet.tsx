import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {hasUnavailableProduct, isCartEmpty} from '@/features/cart/model/cartContents';
import {SummaryRows} from '@/features/cart/totals/SummaryRows';
import {t} from '@/i18n';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getCartItemsCount} from '@/utils/cart';

interface OrderSummarySheetProps {
  onContinue: () => void;
  /** The sheet's height while it is collapsed. */
  onHeightChange: (height: number) => void;
}

/** The cart's total, pinned above the tab bar. A press shows or hides the costs behind it. */
export function OrderSummarySheet({onContinue, onHeightChange}: OrderSummarySheetProps) {
  const {colors, roles} = useTheme();
  const bottom = useTabBarInset();
  const cartInfo = useSelector(getCartInfoState);
  const [isExpanded, setIsExpanded] = useState(false);
  const count = getCartItemsCount(cartInfo);
  const toggle = () => setIsExpanded(!isExpanded);

  return (
    <>
      {isExpanded && (
        <Touchable
          label="Inchide sumarul"
          testID="Basket/SummaryBackdrop"
          activeOpacity={1}
          style={styles.backdrop}
          onPress={toggle}
        />
      )}
      <View
        style={[styles.sheet, {bottom, backgroundColor: roles.bar}]}
        onLayout={({nativeEvent}) => !isExpanded && onHeightChange(nativeEvent.layout.height)}
      >
        <Touchable
          aria-expanded={isExpanded}
          testID="Basket/Summary"
          activeOpacity={1}
          style={styles.summary}
          onPress={toggle}
        >
          <VMIconFont
            name="arrow-up"
            size={20}
            color={colors.primaryColor}
            style={[styles.arrow, isExpanded && styles.turned]}
          />
          {isExpanded && (
            <View style={[styles.rows, {borderBottomColor: roles.divider}]}>
              <Text variant="heading">{t('basket:checkout:orderSummaryTitle')}</Text>
              <SummaryRows minus="- " />
            </View>
          )}
          <View style={styles.total}>
            <View style={styles.texts}>
              <Text variant="heading">
                {isExpanded ? t('basket:checkout:costTotal') : t('basket:checkout:orderSummaryTitle')}
              </Text>
              <Text variant="caption" tone="muted">
                {count === 1
                  ? t('basket:checkout:singleProduct')
                  : t('basket:checkout:numberOfProducts', {numberOfProducts: count})}
              </Text>
            </View>
            <ProductPrice sellingPrice={cartInfo.cart?.total} testID="Cart/Total" style={styles.amount} />
          </View>
        </Touchable>
        <VMButton
          look="filled"
          size="medium"
          accessabilityLabel="Cart/Next"
          disabled={isCartEmpty(cartInfo.cart) || hasUnavailableProduct(cartInfo.cart)}
          onPress={() => {
            setIsExpanded(false);
            onContinue();
          }}
        >
          Continua
        </VMButton>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    // Reaches under the tab bar, or a hairline of the page shows between them.
    marginBottom: -1,
    gap: SMALL_SIZE,
    padding: DEFAULT_SIZE,
    paddingTop: 0,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    shadowColor: '#000',
    shadowOffset: {width: 0, height: -2},
    shadowOpacity: 0.1,
    shadowRadius: 4,
    elevation: 5,
  },
  summary: {gap: SMALL_SIZE},
  arrow: {alignSelf: 'center', marginTop: 6},
  turned: {transform: [{rotate: '180deg'}]},
  rows: {gap: SMALL_SIZE, paddingBottom: SMALL_SIZE, borderBottomWidth: 1},
  total: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  texts: {flex: 1},
  amount: {flexGrow: 0, flexShrink: 0, flexBasis: 'auto'},
});
