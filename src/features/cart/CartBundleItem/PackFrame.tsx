import {Fragment, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {CartLine} from '@/models/cart';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface PackFrameProps {
  products: CartLine[];
  renderProduct: (product: CartLine) => ReactNode;
  /** Below the products: what concerns the pack as a whole. */
  children?: ReactNode;
}

/** The products of a promo pack, held together by a frame and joined by plus signs. */
export function PackFrame({products, renderProduct, children}: PackFrameProps) {
  const {colors, roles} = useTheme();
  return (
    <View>
      <View style={[styles.badge, {backgroundColor: colors.green}]}>
        <Text variant="captionLabel" style={styles.badgeText}>
          {t('basket:product:promoPackTitle')}
        </Text>
      </View>
      <View style={[styles.frame, {borderColor: colors.green, backgroundColor: roles.surface}]}>
        {products.map((product, position) => (
          <Fragment key={product.id}>
            {position > 0 && <Plus />}
            {renderProduct(product)}
          </Fragment>
        ))}
        {children}
      </View>
    </View>
  );
}

function Plus() {
  const {colors, roles} = useTheme();
  return (
    <View aria-hidden style={styles.plus}>
      <View style={[styles.rule, {backgroundColor: roles.divider}]} />
      <View style={[styles.mark, {borderColor: roles.divider, backgroundColor: roles.surface}]}>
        <VMIconFont name="plus" size={14} color={colors.primaryColor} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    marginLeft: DEFAULT_SIZE,
    paddingVertical: 4,
    paddingHorizontal: SMALL_SIZE,
    borderTopRightRadius: 6,
  },
  badgeText: {color: themeStyles.white},
  frame: {
    gap: SMALL_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    padding: DEFAULT_SIZE,
    paddingBottom: 5,
    borderWidth: 1,
    ...leafCorners,
  },
  plus: {height: 24, alignItems: 'center', justifyContent: 'center'},
  rule: {...StyleSheet.absoluteFill, top: 12, height: 1},
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
});
