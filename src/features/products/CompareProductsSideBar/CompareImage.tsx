/*
 * Draws one thumbnail of the compare bar as a single press target, so the whole picture removes
 * the product and not just the small cross in its corner. It keeps no state: the parent hands over
 * the picture, the name and the callback.
 */
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMImage} from '@/components/VMImage/VMImage';
import {useTheme} from '@/theme/useTheme';

interface CompareImageProps {
  imageUrl: string;
  name?: string;
  onDelete: () => void;
}

/** A product in the compare bar. Pressing it removes the product. */
export function CompareImage({imageUrl, name = 'produsul', onDelete}: CompareImageProps) {
  // The default name is Romanian for "the product", so the label still reads as a sentence when
  // the name is undefined.
  const {colors} = useTheme();
  return (
    <Touchable label={`Scoate ${name} din comparatie`} testID="Compare/RemoveProduct" onPress={onDelete}>
      <View style={[styles.box, {borderColor: colors.lightGray, backgroundColor: colors.white}]}>
        <VMImage source={{uri: imageUrl}} resizeMode="contain" style={styles.image} width={40} />
      </View>
      <View style={[styles.close, {borderColor: colors.lightGray, backgroundColor: colors.white}]}>
        <VMIconFont name="close" size={10} color={colors.black} />
      </View>
    </Touchable>
  );
}

/**
 * The cross sticks out 7 points over the corner, so it must stay a sibling of the box: inside it,
 * overflow hidden would cut it off. The box's 48 points less a border of 1 per side leave 46,
 * enough for the picture's 42.
 */
const styles = StyleSheet.create({
  box: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 4,
  },
  image: {width: 42, height: 42},
  close: {
    position: 'absolute',
    top: -7,
    right: -7,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 9,
  },
});
