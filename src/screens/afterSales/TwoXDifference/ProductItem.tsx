/*
 * Draws one product as a checkbox row and, while it is ticked, the form for the cheaper address
 * below it. The row owns both the tick and the claim's state, and LinkForm merely displays the
 * latter. Unticking removes the form but not the row, so the link and its error are there again at
 * the next tick.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ProductPreview} from '@/components/ProductPreview/ProductPreview';
import {Subject} from '@/components/Touchable/Subject';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VIRTUAL_SERVICE_IDS} from '@/constants/constants';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatPriceText} from '@/utils/prices';

import {LinkForm} from './LinkForm';
import {type ClaimOptions, useClaim} from './useClaim';

/**
 * Adds the tick callback to what useClaim needs. ProductItem takes it out again and passes the
 * rest on as the claim's options.
 */
export interface ProductItemProps extends ClaimOptions {
  onTick?: () => void;
}

/** A product of an order. A ticked one asks for the address at which it is cheaper. */
export function ProductItem({onTick, ...options}: ProductItemProps) {
  const {colors, roles} = useTheme();
  const [isTicked, setIsTicked] = useState(false);
  // The form's state is kept here, so that a link stays when the product is unticked.
  const claim = useClaim(options, isTicked);
  const {product_name, qty_ordered, selling_price, additional_data} = options.product;
  // The id is converted because includes compares without conversion: the text '12' would not
  // match the number 12. Services are drawn at half opacity and can't be ticked, so their form
  // never opens.
  const isService = VIRTUAL_SERVICE_IDS.includes(Number(additional_data.attribute_set_id));

  // isTicked keeps the value of the current render, also after setIsTicked. The test below
  // therefore means that the product was unticked before this press, and onTick is called on
  // ticking but not on unticking.
  const toggle = () => {
    setIsTicked(!isTicked);
    if (!isTicked) {
      onTick?.();
    }
  };

  return (
    <View style={[styles.part, {borderTopColor: roles.innerDivider}]}>
      <Touchable
        role="checkbox"
        aria-checked={isTicked}
        disabled={isService}
        testID="Claims/Product"
        style={[styles.row, isService && styles.disabled]}
        onPress={toggle}
      >
        <VMIconFont
          name={isTicked ? 'checkbox-active' : 'checkbox-empty'}
          size={20}
          color={isTicked ? colors.green : colors.mediumGray}
        />
        <View style={styles.product}>
          <ProductPreview hasPlaceholder name={product_name} image={additional_data.image_url} imageSide={55}>
            <Text variant="caption">{qty_ordered}buc</Text>
            <Text variant="heading">{formatPriceText(selling_price)}</Text>
          </ProductPreview>
        </View>
      </Touchable>
      {isTicked && (
        <Subject value={product_name}>
          <LinkForm {...claim} />
        </Subject>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  part: {gap: DEFAULT_SIZE, paddingVertical: DEFAULT_SIZE, paddingHorizontal: SMALL_SIZE, borderTopWidth: 1},
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  disabled: {opacity: 0.5},
  product: {flex: 1},
});
