import {StyleSheet} from 'react-native';

import {type OfferGroup, VMOtherOffers} from '@/components/VMOtherOffers/VMOtherOffers';
import {VMSlider} from '@/components/VMSlider/VMSlider';
import {VMSimpleProductCard} from '@/features/products/VMSimpleProductCard/VMSimpleProductCard';
import {Example} from '@/gallery/Example';

const names = [
  'Telefoane',
  'Laptopuri si accesorii pentru laptopuri, tablete si telefoane',
  'Televizoare',
  'Electrocasnice mari',
  'Jocuri',
  'Foto',
];

const groups = ['Huse', 'Incarcatoare', 'Fara produse'].map((tab_name, group) => ({
  tab_name,
  products: group === 2 ? [] : names.map((name, index) => ({name, sku: `${group}-${index}`})),
})) as unknown as OfferGroup[];

export function VMSliderSection() {
  return (
    <>
      <Example title="VMSlider with link and dots">
        <VMSlider
          withProgressIndicator
          title="Categorii"
          cta="Vezi toate"
          data={names}
          keyExtractor={name => name}
          render={({item}) => (
            <VMSimpleProductCard
              description={item}
              icon={item === 'Foto' ? 'cart' : ''}
              imageURI="placeholder"
              containerStyle={styles.tile}
            />
          )}
        />
      </Example>
      <Example title="VMOtherOffers">
        <VMOtherOffers
          title="Accesorii"
          data={groups}
          renderOtherOffers={({item}) => (
            <VMSimpleProductCard
              description={item.name}
              imageURI="placeholder"
              containerStyle={[styles.tile, {height: 300}]}
            />
          )}
        />
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  tile: {width: 150, marginLeft: 10, marginBottom: 4},
});
