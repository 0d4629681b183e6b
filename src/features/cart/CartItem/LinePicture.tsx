import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {PictureField} from '@/components/PictureField/PictureField';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {VMImage} from '@/components/VMImage/VMImage';
import type {CartLine} from '@/models/cart';
import {themeStyles} from '@/theme/palettes';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getImagePath} from '@/utils/images';

interface LinePictureProps {
  line: Pick<CartLine, 'image' | 'quantity'>;
  isGiftCard?: boolean;
  /** Shows the number of pieces, for the products of a promo pack. */
  countsPieces?: boolean;
  size?: number;
  testID?: string;
}

/** The picture of a cart line, if its product has one. */
export function LinePicture({
  line: {image, quantity},
  isGiftCard = false,
  countsPieces = false,
  size = 90,
  testID,
}: LinePictureProps) {
  const {colors} = useTheme();
  const square = {width: size, height: size};
  if (isGiftCard) {
    return <VMIcon name={iconsNames.giftcard} resizeMode="contain" customStyles={square} />;
  }
  const showsCount = countsPieces && quantity > 1;
  if (!image && !showsCount) {
    return null;
  }
  return (
    <View testID={testID}>
      {!!image && (
        <PictureField>
          <VMImage
            source={{uri: getImagePath(image, size > 48 ? '300x300' : '200x200')}}
            resizeMode="contain"
            width={size}
            style={square}
          />
        </PictureField>
      )}
      {showsCount && (
        <View style={[styles.count, !!image && styles.corner, {backgroundColor: colors.primaryColor}]}>
          <Text variant="captionLabel" style={styles.countText}>
            {quantity}x
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  corner: {position: 'absolute', top: -4, left: -4},
  count: {
    minWidth: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
  },
  countText: {color: themeStyles.white},
});
