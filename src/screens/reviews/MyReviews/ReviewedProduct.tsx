import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {PictureField} from '@/components/PictureField/PictureField';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMImage} from '@/components/VMImage/VMImage';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {getImagePath} from '@/utils/images';

interface ReviewedProductProps {
  product: {sku?: string; name: string; image?: string};
  imageSide: number;
  /** Rendered below the name. Pressing buttons in it doesn't open the product. */
  children?: ReactNode;
}

/** A bought product, with a link to its page. */
export function ReviewedProduct({product: {sku, name, image}, imageSide, children}: ReviewedProductProps) {
  const open = sku ? () => navigateTo(ScreenRoutes.Product, {productSKU: sku, productName: name}) : undefined;
  const size = {width: imageSide, height: imageSide};
  return (
    <View style={styles.row}>
      {!!image && (
        // Hidden from screen readers and the keyboard, because the name next to it is the same link.
        <Touchable
          ignoresDoubleTap
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          focusable={false}
          disabled={!open}
          onPress={open}
        >
          <PictureField style={styles.picture}>
            <VMImage
              source={{uri: getImagePath(image, imageSide > 48 ? '300x300' : '200x200')}}
              width={imageSide}
              resizeMode="contain"
              style={size}
            />
          </PictureField>
        </Touchable>
      )}
      <View style={styles.texts}>
        <Touchable ignoresDoubleTap testID="MyReviews/Product" disabled={!open} onPress={open}>
          <Text variant="label" numberOfLines={3}>
            {name}
          </Text>
        </Touchable>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SIZE},
  picture: {padding: 2},
  texts: {flex: 1, gap: SMALL_SIZE},
});
