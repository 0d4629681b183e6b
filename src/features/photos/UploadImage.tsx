import {ScrollView, StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {leafCorners} from '@/theme/leafCorners';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {UploadedImage} from './UploadedImage';

interface UploadImageProps {
  /** Above the photos. */
  caption?: string;
  /** In small type beside the caption, such as how many photos are allowed. */
  note?: string;
  photos: readonly {uri: string}[];
  /** The button to add a photo is disabled when there are so many. A single one can be replaced. */
  most?: number;
  /** "small" for forms with many other fields. */
  size?: 'small' | 'large';
  /** Without these two the photos are read-only. */
  onAdd?: () => void;
  onRemove?: (position: number) => void;
  onPress?: (position: number) => void;
}

const nameOf = ({uri}: {uri: string}) => uri.slice(-40);

/** A stable key, so that removing a photo doesn't reload the others. */
function keyOf(photos: UploadImageProps['photos'], position: number): string {
  const name = nameOf(photos[position]);
  const twinsBefore = photos.slice(0, position).filter(photo => nameOf(photo) === name).length;
  return `${name}/${twinsBefore}`;
}

/** A row with a button to add a photo, and the photos. Its state is `useUploadImage`. */
export function UploadImage({
  caption,
  note,
  photos,
  most = Infinity,
  size = 'large',
  onAdd,
  onRemove,
  onPress,
}: UploadImageProps) {
  const {colors, roles} = useTheme();
  const isFull = most > 1 && photos.length >= most;
  const side = size === 'small' ? 48 : 78;

  return (
    <View>
      {caption && (
        <Text variant="label" style={styles.caption}>
          {caption}
          {note && (
            <Text variant="caption" tone="faint">
              {' '}
              {note}
            </Text>
          )}
        </Text>
      )}
      <View style={styles.row}>
        {onAdd && (
          <Touchable
            ignoresDoubleTap
            label="Adauga o fotografie"
            testID="Photos/Add"
            disabled={isFull}
            style={[
              styles.add,
              {width: side, height: side, borderColor: isFull ? roles.disabled : colors.primaryColor},
            ]}
            onPress={onAdd}
          >
            <VMIconFont
              name="plus"
              size={size === 'small' ? 14 : 32}
              color={isFull ? roles.disabledText : colors.primaryColor}
            />
          </Touchable>
        )}
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={styles.photos}
          contentContainerStyle={styles.photosContent}
        >
          {photos.map((photo, position) => (
            <UploadedImage
              key={keyOf(photos, position)}
              uri={photo.uri}
              place={`${position + 1} din ${photos.length}`}
              side={side}
              isCropped={size === 'small'}
              onPress={onPress && (() => onPress(position))}
              onRemove={onRemove && (() => onRemove(position))}
            />
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  caption: {marginBottom: 4},
  row: {flexDirection: 'row', alignItems: 'flex-end', gap: SMALL_SIZE},
  add: {alignItems: 'center', justifyContent: 'center', borderWidth: 1, ...leafCorners},
  photos: {flex: 1},
  // Room for the buttons that stand over the photos' corners.
  photosContent: {gap: SMALL_SIZE, paddingTop: 9, paddingRight: 9},
});
