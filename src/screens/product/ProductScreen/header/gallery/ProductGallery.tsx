import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {ImageZoomViewer} from '@/components/ImageZoomViewer/ImageZoomViewer';
import {VMImageSlider} from '@/components/VMImageSlider/VMImageSlider';
import {tappedCard} from '@/features/products/tappedCard';
import type {CatalogProduct} from '@/models/product';
import {getImagesForImageViewer} from '@/utils/images';

/** Pictures and videos of the product. A tap on a picture shows it in full size. */
export function ProductGallery({product: {sku, gallery}}: {product: CatalogProduct}) {
  const [isFirstCached] = useState(() => tappedCard(sku) !== undefined);
  const [openPage, setOpenPage] = useState<number>();
  const images = [...(gallery ?? [])].sort((one, other) => one.position - other.position);
  if (images.length === 0) {
    return (
      <View style={styles.placeholder}>
        <Icons.ProductImagePlaceholder height={120} />
      </View>
    );
  }
  return (
    <>
      <VMImageSlider images={images} isFirstCached={isFirstCached} onClick={setOpenPage} />
      <ImageZoomViewer
        images={getImagesForImageViewer(images)}
        page={openPage}
        onClose={() => setOpenPage(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({placeholder: {alignItems: 'center', paddingVertical: 40}});
