/*
 * Draws whatever icons a menu entry carries, side by side and in a fixed order. Named pictures are
 * looked up in the brand's table, other named icons become Font Awesome glyphs, and remote
 * pictures fall back to a placeholder when loading fails. Ready-made elements are rendered as they
 * are or recoloured.
 */
import {Image} from 'expo-image';
import {cloneElement, useState} from 'react';
import {type ImageSourcePropType, StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {iconsNames} from '@/brands/iconsNames';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {IconType} from '@/constants/enums';
import {useTheme} from '@/theme/useTheme';

import {FontAwesomeGlyph} from './FontAwesomeGlyph';
import type {MenuEntry} from './menu';

/**
 * Typed as partial so that looking up an unknown name gives undefined, which the caller has to
 * handle.
 */
const imageIcons: Partial<Record<string, ImageSourcePropType>> = iconsNames;

/** The icons of a row. An entry can have several kinds at once. */
export function MenuIcon({entry}: {entry: MenuEntry}) {
  const {colors} = useTheme();
  const {icon, iconName, imageUrl, iconComponent, overrideIconComponent} = entry;
  // A string is a key of the table, and any other value is already an image source. An unknown key
  // draws nothing.
  const asset = typeof icon?.name === 'string' ? imageIcons[icon.name] : icon?.name;
  return (
    <>
      {icon?.type === IconType.custom && asset && (
        <VMIcon name={asset} customStyles={icon.customStyles ?? styles.imageIcon} />
      )}
      {icon && icon.type !== IconType.custom && typeof icon.name === 'string' && (
        <FontAwesomeGlyph name={icon.name} size={25} color={colors.primaryColor} />
      )}
      {iconName && <VMIconFont name={iconName} size={25} color={colors.primaryColor} style={styles.glyph} />}
      {imageUrl && <RemoteIcon url={imageUrl} />}
      {iconComponent}
      {overrideIconComponent && cloneElement(overrideIconComponent, {fill: colors.primaryColor})}
    </>
  );
}

/**
 * After a failure the placeholder stays until this component unmounts. It fills the same box and
 * margin as the picture, so the text beside it doesn't move.
 */
function RemoteIcon({url}: {url: string}) {
  const [hasFailed, setHasFailed] = useState(false);
  return hasFailed ? (
    <View style={styles.remoteIcon}>
      <Icons.ImagePlaceholder width={25} height={25} />
    </View>
  ) : (
    <Image
      source={{uri: url}}
      contentFit="contain"
      accessibilityLabel=""
      style={styles.remoteIcon}
      onError={() => setHasFailed(true)}
    />
  );
}

const styles = StyleSheet.create({
  imageIcon: {width: 30, height: 30},
  glyph: {top: 1, marginRight: 10},
  remoteIcon: {width: 25, height: 25, marginRight: 10},
});
