/*
 * Renders one line with a marketplace seller's name as a link, and nothing for other sellers. The
 * press is handed to the parent together with the seller's `url_key`, so navigation is left to the
 * caller.
 */
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {isMarketplaceSeller} from '@/features/products/model/offers';
import {t} from '@/i18n';
import type {OfferSeller} from '@/models/product';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface ProductSellerInfoProps {
  sellerInfo?: OfferSeller;
  onPressSellerName: (urlKey: string | undefined) => void;
  /** For use between other lines of a card: with a divider above only. */
  noBorder?: boolean;
}

/** The marketplace seller of the product, with a link to its page. */
export function ProductSellerInfo({sellerInfo, onPressSellerName, noBorder = false}: ProductSellerInfoProps) {
  const {colors, roles} = useTheme();
  // Also narrows the type: below this point `sellerInfo` is read without a check for undefined.
  if (!isMarketplaceSeller(sellerInfo)) {
    return null;
  }
  return (
    <View style={[styles.line, {borderColor: roles.divider}, !noBorder && styles.framedLine]}>
      <Text variant="body">{t('product:sellerNameInfo')}</Text>
      <Touchable
        role="link"
        ignoresDoubleTap
        testID="Product/Seller"
        style={styles.name}
        onPress={() => onPressSellerName(sellerInfo.url_key)}
      >
        <Text variant="label" numberOfLines={1} style={[styles.nameText, {color: colors.vendorBlue}]}>
          {sellerInfo.name}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * `line` draws the divider above, and `framedLine` adds the one below with the side margins. The
 * divider's colour depends on the theme, so it is set during rendering.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', paddingTop: SMALL_SIZE, borderTopWidth: 1},
  framedLine: {marginHorizontal: DEFAULT_SIZE, paddingBottom: SMALL_SIZE, borderBottomWidth: 1},
  name: {flex: 1, paddingVertical: 4},
  nameText: {textDecorationLine: 'underline'},
});
