import {FlashList} from '@shopify/flash-list';
import {useState} from 'react';
import {AppRegistry, Image, Pressable, StyleSheet, Text, View} from 'react-native';

const PRODUCTS = Array.from({length: 1000}, (_, index) => ({
  key: String(index),
  name: `Produsul ${index + 1}`,
}));

/** The least that the same libraries can draw: a button, and behind it a list of pictures and names. */
function BarePage() {
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen) {
    return (
      <Pressable testID="Bare/Open" onPress={() => setIsOpen(true)} style={styles.page}>
        <Text>Produse</Text>
      </Pressable>
    );
  }
  return (
    <View style={styles.page}>
      <FlashList
        testID="Bare/List"
        data={PRODUCTS}
        numColumns={2}
        keyExtractor={({key}) => key}
        renderItem={({item}) => (
          <View testID="Bare/Product" style={styles.product}>
            <Image source={{uri: '/favicon.ico'}} style={styles.picture} />
            <Text>{item.name}</Text>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  product: {height: 380, padding: 10},
  picture: {width: 150, height: 150},
});

document.getElementById('boot-splash')?.remove();
AppRegistry.registerComponent('bare', () => BarePage);
AppRegistry.runApplication('bare', {rootTag: document.getElementById('root')});
