import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {VMImage} from '@/components/VMImage/VMImage';
import {Example} from '@/gallery/Example';

import {samplePicture} from '../samples';

export function VMImageSection() {
  return (
    <View style={styles.section}>
      <Example title="Loaded, without a picture, not to be loaded">
        <View style={styles.row}>
          <VMImage source={{uri: samplePicture}} resizeMode="contain" style={styles.picture} />
          <VMImage source={{uri: 'placeholder'}} width={60} style={styles.picture} />
          <VMImage source={{uri: 'data:image/png;base64,broken'}} width={60} style={styles.picture} />
        </View>
      </Example>
      <Example title="VMIcon">
        <View style={styles.row}>
          <VMIcon name={iconsNames.warning} />
          <VMIcon name={iconsNames.download} customStyles={styles.icon} resizeMode="contain" />
        </View>
      </Example>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {paddingHorizontal: 15},
  row: {flexDirection: 'row', alignItems: 'center', gap: 10},
  picture: {width: 90, height: 90},
  icon: {width: 30, height: 30},
});
