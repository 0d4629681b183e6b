import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMImageSlider} from '@/components/VMImageSlider/VMImageSlider';
import {Example} from '@/gallery/Example';
import {Note} from '@/gallery/Note';

const gallery = [
  {file: '/media/catalog/product/w/a/washingmachine_alb_velmar_1.jpg', position: 1},
  {file: '/media/catalog/video/prezentare.webm', position: 2},
  {file: '', position: 3},
];

export function VMImageSliderSection() {
  const [tapped, setTapped] = useState<number>();
  return (
    <Example title="A picture, a video, a missing picture">
      <VMImageSlider images={gallery} onClick={setTapped} />
      <View style={styles.note}>
        <Note>Tapped page: {tapped ?? 'none'}</Note>
      </View>
    </Example>
  );
}

const styles = StyleSheet.create({note: {paddingHorizontal: 15}});
