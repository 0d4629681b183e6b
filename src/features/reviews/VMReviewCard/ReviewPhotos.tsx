import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {ImageZoomViewer} from '@/components/ImageZoomViewer/ImageZoomViewer';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMImage} from '@/components/VMImage/VMImage';
import {leafCorners} from '@/theme/leafCorners';
import {SMALL_SIZE} from '@/theme/scaling';

/** Thumbnails that open the photos full-screen. */
export function ReviewPhotos({addresses}: {addresses: string[]}) {
  const [page, setPage] = useState<number>();
  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.photos}>
        {addresses.map((uri, position) => (
          <Touchable
            key={`${position}/${uri}`}
            label={`Mareste fotografia ${position + 1} din ${addresses.length}`}
            testID="Review/Photo"
            style={styles.photo}
            onPress={() => setPage(position)}
          >
            <VMImage source={{uri}} width={SIDE} style={styles.picture} />
          </Touchable>
        ))}
      </ScrollView>
      <ImageZoomViewer
        images={addresses.map(url => ({url}))}
        page={page}
        onClose={() => setPage(undefined)}
      />
    </>
  );
}

const SIDE = 48;

const styles = StyleSheet.create({
  photos: {gap: SMALL_SIZE},
  photo: {overflow: 'hidden', ...leafCorners},
  picture: {width: SIDE, height: SIDE},
});
