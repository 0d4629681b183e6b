/*
 * Draws an image asset as an icon, handing the style and the resize mode unchanged to the Image of
 * React Native.
 */
import {
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native';

export interface VMIconProps {
  /** An image asset, usually one of `iconsNames`. */
  name: ImageSourcePropType;
  customStyles?: StyleProp<ImageStyle>;
  resizeMode?: ImageProps['resizeMode'];
}

export function VMIcon({name, customStyles, resizeMode}: VMIconProps) {
  return <Image source={name} style={customStyles} resizeMode={resizeMode} />;
}
