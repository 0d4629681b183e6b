/*
 * Lays out one return case as a framed card: the product, the order number, the facts of the case
 * on a tinted ground, and the collection contact. It holds no state and loads nothing, so what it
 * shows follows from `returnCase` and the theme. The contact part appears only when there is a
 * phone or an address.
 */
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {CardRows} from '@/components/CardInfo/CardRows';
import {ProductPreview} from '@/components/ProductPreview/ProductPreview';
import {t} from '@/i18n';
import type {ReturnCase} from '@/models/orders';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {catalogueSku} from '@/utils/catalogueSku';

/**
 * Pressing the product opens its page. The sku passed there comes from `catalogueSku`, given the
 * case's sku and its resealed code if it has one, while the preview shows the case's own sku as
 * the code.
 */
export function ReturnCaseCard({returnCase}: {returnCase: ReturnCase}) {
  const {roles} = useTheme();
  const {title, sku, image, additional_data, return_details, contact} = returnCase;
  const {case_id, created_at, quantity, status} = returnCase;
  // A case may come without a contact; the empty object keeps the destructuring from throwing, and
  // both values are then undefined.
  const {phone, address} = contact ?? {};
  return (
    <CardFrame>
      <View style={[styles.part, styles.product, {borderBottomColor: roles.innerDivider}]}>
        <ProductPreview
          name={title}
          code={sku}
          image={image}
          hasPlaceholder
          testID="ReturnRequest/Product"
          onPress={() =>
            navigateTo(ScreenRoutes.Product, {
              productSKU: catalogueSku(sku, additional_data?.resealed_code),
              productName: title,
            })
          }
        />
      </View>
      <CardRows
        details={[{label: t('myAccount:returnProducts:orderId'), info: return_details.order_id}]}
        style={styles.part}
      />
      <CardRows
        details={[
          {label: t('myAccount:returnProducts:caseId'), info: case_id},
          {label: t('myAccount:returnProducts:dateCase'), info: created_at},
          {label: t('myAccount:returnProducts:productNumber'), info: quantity},
          {label: t('myAccount:returnProducts:status'), info: status},
        ]}
        style={[styles.part, {backgroundColor: roles.tinted}]}
      />
      {(phone || address) && (
        <View style={[styles.part, styles.contact]}>
          <Text variant="label">Detalii pentru ridicarea comenzii:</Text>
          {phone && <Text variant="body">Telefon: {phone}</Text>}
          {address && <Text variant="body">Adresa: {address}</Text>}
        </View>
      )}
    </CardFrame>
  );
}

/**
 * The divider's colour depends on the theme and is added at render, so only its width is set here.
 */
const styles = StyleSheet.create({
  part: {paddingVertical: DEFAULT_SIZE, paddingHorizontal: SMALL_SIZE},
  product: {borderBottomWidth: 1},
  contact: {gap: SMALL_SIZE / 2},
});
