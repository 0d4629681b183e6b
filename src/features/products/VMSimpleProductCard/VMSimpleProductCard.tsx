/*
 * Draws a pressable tile that is sized from the window and holds a picture area above a name area.
 * The picture area shows an icon, an image or nothing, and the two areas share the height by their
 * flex values. Dark mode and tablets change sizes and spacing, and the caller's containerStyle is
 * applied last, so it can override any of the tile's own styles.
 */
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';

import {PictureField} from '@/components/PictureField/PictureField';
import {Touchable} from '@/components/Touchable/Touchable';
import {type GlyphName, VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMImage} from '@/components/VMImage/VMImage';
import {MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME} from '@/constants/constants';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {activeOpacity, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * Names above this length get the smaller text: 30 characters still use size 14, and 31 use 13.
 */
const LONG_NAME = 30;

interface VMSimpleProductCardProps {
  imageURI?: string;
  /**
   * Serves as the visible name and as the tile's testID, so two tiles with the same name can't be
   * told apart by testID.
   */
  description: string;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shown instead of the picture. */
  icon?: GlyphName | '';
}

/** A category tile with picture and name. */
export function VMSimpleProductCard({
  imageURI,
  description,
  onPress,
  containerStyle,
  icon = '',
}: VMSimpleProductCardProps) {
  const {isDark, isTablet, roles} = useTheme();
  // The hook renders the tile again when the window changes, for example on rotation, so the width
  // follows. A window 390 wide gives 390 / 2 - 20 = 175, which leaves 40 for the margins and the
  // gap of two tiles in a row.
  const {width: windowWidth} = useWindowDimensions();

  // An icon takes precedence over imageURI, and the default empty string counts as no icon. The
  // double negation turns an empty imageURI into false, because React Native doesn't accept a bare
  // string as a child of a view. With neither of them the picture area stays empty but keeps its
  // space, so the name doesn't move.
  return (
    <Touchable
      testID={description}
      activeOpacity={isDark ? 1 : activeOpacity}
      onPress={() => onPress?.()}
      style={[
        styles.tile,
        sharedStyles.shadowContainer,
        {width: windowWidth / 2 - 20, height: isTablet ? 180 : 167},
        {backgroundColor: roles.surface},
        isDark && styles.darkTile,
        containerStyle,
      ]}
    >
      <PictureField style={[styles.picture, {flex: isTablet ? 2.5 : 1.5}, isDark && styles.darkPicture]}>
        {icon ? (
          <VMIconFont name={icon} size={64} color={themeStyles.primaryColor} />
        ) : (
          !!imageURI && <VMImage source={{uri: imageURI}} resizeMode="contain" style={styles.image} />
        )}
      </PictureField>
      <View style={styles.nameArea}>
        <Text
          numberOfLines={MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME}
          style={[styles.name, description.length > LONG_NAME && styles.longName, {color: roles.linkedName}]}
        >
          {description}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * nameArea has flex 1, so the picture takes 1.5 of 2.5 parts of the inner height on phones and 2.5
 * of 3.5 parts on tablets.
 */
const styles = StyleSheet.create({
  tile: {padding: 15, ...leafCorners},
  darkTile: {padding: 10},
  picture: {alignItems: 'center', justifyContent: 'center'},
  darkPicture: {marginVertical: 5},
  image: {width: '100%', height: '100%'},
  nameArea: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: SMALL_SIZE / 2},
  name: {fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 17, textAlign: 'center'},
  longName: {fontSize: 13, lineHeight: 16},
});
