import {StyleSheet, View} from 'react-native';

import {PictureField} from '@/components/PictureField/PictureField';
import {isPriced} from '@/components/ProductPrice/priceRules';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMImage} from '@/components/VMImage/VMImage';
import type {BundleMember} from '@/models/product';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {getImagePath} from '@/utils/images';

interface PackMemberProps {
  member: BundleMember;
  /** Undefined for the product of the page itself. */
  onPress?: () => void;
}

export function PackMember({member: {name, thumbnail, price, regular_price}, onPress}: PackMemberProps) {
  const row = (
    <View style={styles.row}>
      <View style={styles.picture}>
        {!!thumbnail && (
          <PictureField>
            <VMImage source={{uri: getImagePath(thumbnail)}} resizeMode="contain" style={styles.picture} />
          </PictureField>
        )}
      </View>
      <View style={styles.info}>
        <Text variant="body" numberOfLines={2}>
          {name}
        </Text>
        {(isPriced(price) || isPriced(regular_price)) && (
          <ProductPrice sellingPrice={price} basePrice={regular_price} smallPrice style={styles.price} />
        )}
      </View>
    </View>
  );
  return onPress ? (
    <Touchable testID="Product/PackMember" onPress={onPress}>
      {row}
    </Touchable>
  ) : (
    row
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, paddingVertical: 6},
  picture: {width: 65, height: 65},
  info: {flex: 1, gap: 4},
  price: {flex: 0},
});
