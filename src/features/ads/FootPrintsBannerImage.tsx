import {Image} from 'expo-image';
import {StyleSheet} from 'react-native';

export function FootPrintsBannerImage({uri, width}: {uri: string; width: number}) {
  return (
    <Image
      source={{uri}}
      recyclingKey={uri}
      contentFit="cover"
      accessibilityLabel=""
      style={[styles.picture, {width}]}
    />
  );
}

const styles = StyleSheet.create({picture: {height: '100%', borderRadius: 8}});
