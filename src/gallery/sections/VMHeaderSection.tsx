import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {HeaderType, VMHeader} from '@/components/VMHeader/VMHeader';
import {SearchHeader} from '@/features/search/SearchHeader';
import {Example} from '@/gallery/Example';
import type {CatalogProduct} from '@/models/product';

const insets = {top: 0};
const navigation = {goBack: () => undefined};

const product: CatalogProduct = {
  id: 1,
  sku: 'TV55',
  name: 'Televizor LED Smart, 139 cm, 4K Ultra HD, clasa F, cu telecomanda si suport de perete',
  url_key: 'televizor',
  type_id: 'simple',
  is_eol: 0,
  visibility: 4,
  pickup_is_in_stock: 1,
  offers: [
    {
      seller: {id: 1, name: 'Velmar'},
      price: {selling_price: 1899.99, base_price: 2199.99, discount_type: 'percentage'},
      stock: {status: 1},
    },
  ],
};

export function VMHeaderSection() {
  const [showsProduct, setShowsProduct] = useState(true);
  return (
    <>
      <Example title="Title, subtitle">
        <View style={styles.bars}>
          <VMHeader insets={insets} navigationRef={navigation} title="Comenzile mele" />
          <VMHeader
            insets={insets}
            navigationRef={navigation}
            showSearchIcon={false}
            title="Adrese salvate"
            subtitle="3 adrese"
          />
          <VMHeader insets={insets} title="Fara drum inapoi" />
          <VMHeader
            insets={insets}
            navigationRef={navigation}
            title="Masina de spalat rufe cu incarcare frontala"
          />
        </View>
      </Example>
      <Example title="Buttons">
        <View style={styles.bars}>
          <VMHeader
            insets={insets}
            navigationRef={navigation}
            showSearchIcon={false}
            withCancelButton
            title="Filtre"
          />
          <VMHeader insets={insets} navigationRef={navigation} withShareButton title="Detalii produs" />
          <VMHeader
            insets={insets}
            navigationRef={navigation}
            showSearchIcon={false}
            showRotateIcon
            title="Factura"
          />
        </View>
      </Example>
      <Example title="Search">
        <View style={styles.bars}>
          <SearchHeader insets={insets} />
          <SearchHeader insets={insets} withQRButton={false} />
        </View>
      </Example>
      <Example title="Product">
        <View style={styles.bars}>
          <VMHeader
            insets={insets}
            mode={HeaderType.productDetails}
            navigationRef={navigation}
            title="Televizoare"
            productInfo={product}
            showProductHeader={showsProduct}
          />
          <View style={styles.action}>
            <VMButton onPress={() => setShowsProduct(!showsProduct)}>Titlu sau produs</VMButton>
          </View>
        </View>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({bars: {gap: 15}, action: {paddingHorizontal: 15}});
