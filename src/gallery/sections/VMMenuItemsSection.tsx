import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import type {MenuSection} from '@/features/menus/VMMenuItems/menu';
import {VMMenuItems} from '@/features/menus/VMMenuItems/VMMenuItems';
import {Example} from '@/gallery/Example';
import {Note} from '@/gallery/Note';

import {samplePicture} from '../samples';

const pill = (text: string) => ({category: 'Brand', text, onPress: () => undefined});

const sections: MenuSection[] = [
  {
    children: [
      {description: 'Comenzile mele', iconName: 'shopping-bag', hasArrow: true, counter: 3},
      {
        description: 'Setari',
        icon: {name: 'biometricIcon', type: 'custom', customStyles: {width: 20, height: 20}},
        hasArrow: true,
      },
      {description: 'Recenziile mele', overrideIconComponent: <Icons.ReviewsAcccount />, hasArrow: true},
      {description: 'Intrebari', icon: {name: 'comments', type: 'fontAwesome'}, hasArrow: true},
      {description: 'Filtre alese', hasArrow: true, pills: [pill('Samsung'), pill('LG'), pill('Electrolux')]},
    ],
  },
  {
    children: [
      {
        description: 'Retur in 30 de zile',
        imageUrl: samplePicture,
        withBoldedDigits: true,
        hasInfoIcon: true,
      },
      {
        description: 'Imagine care nu se incarca si un text destul de lung incat sa treaca pe randul urmator',
        imageUrl: 'data:image/png;base64,broken',
      },
    ],
  },
];

export function VMMenuItemsSection() {
  const [pressed, setPressed] = useState('');
  return (
    <Example title="Two cards">
      <VMMenuItems style={styles.card} onPress={({description}) => setPressed(description ?? '')}>
        {sections}
      </VMMenuItems>
      <View style={styles.pressed}>
        <Note>Pressed: {pressed || 'none'}</Note>
      </View>
    </Example>
  );
}

const styles = StyleSheet.create({card: {marginBottom: 10}, pressed: {paddingHorizontal: 15}});
