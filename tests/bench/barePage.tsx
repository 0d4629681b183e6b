import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {
  type LinkingOptions,
  NavigationContainer,
  type NavigatorScreenParams,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {FlashList} from '@shopify/flash-list';
import {Image} from 'expo-image';
import {useEffect, useState} from 'react';
import {AppRegistry, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CatalogCategory, ListingResponse} from '@/models/catalogue';
import type {CatalogProduct} from '@/models/product';
import {getImagePath} from '@/utils/images';

const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

const PAGE_SIZE = 12;
const LONG_SHELF = 'raftul-lung';
const LONG_SHELF_SIZE = 1000;

function useAnswer<Answer>(path: string) {
  const [answer, setAnswer] = useState<Answer>();
  useEffect(() => {
    void orvikAxiosInstance.get<Answer>(path).then(({data}) => setAnswer(data));
  }, [path]);
  return answer;
}

function Categories() {
  const navigation = useNavigation<{navigate: (screen: string, params: {key: string}) => void}>();
  const categories = useAnswer<CatalogCategory[]>('/catalog/category/tree') ?? [];
  return (
    <ScrollView>
      {categories.map(({url_key: key, name, thumbnail}) => (
        <Pressable
          key={key}
          testID="Bare/Category"
          onPress={() => navigation.navigate('Products', {key: String(key)})}
        >
          <Image source={{uri: getImagePath(thumbnail)}} style={styles.picture} />
          <Text>{name}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

function Products() {
  const navigation = useNavigation<{navigate: (screen: string, params: {sku: string}) => void}>();
  const {key, count = LONG_SHELF_SIZE} = useRoute().params as {key: string; count?: number | string};
  const {products = []} =
    useAnswer<ListingResponse>(`/catalog/category/${key}?page=1&size=${PAGE_SIZE}`) ?? {};
  const isLong = key === LONG_SHELF && products.length > 0;
  return (
    <FlashList
      testID="Bare/Products"
      // Loads no further pages, so that scrolling is measured without requests.
      data={
        isLong ? Array.from({length: Number(count)}, (_, index) => products[index % PAGE_SIZE]) : products
      }
      numColumns={2}
      keyExtractor={(_, index) => String(index)}
      renderItem={({item, index}) => (
        <Pressable
          testID="Bare/Product"
          style={styles.product}
          onPress={() => navigation.navigate('Product', {sku: item.sku})}
        >
          {/* Each product has a picture of its own, which has to be loaded. */}
          <Image source={{uri: `${getImagePath(item.image)}?${index}`}} style={styles.picture} />
          <Text numberOfLines={2}>{item.name}</Text>
          <Text>{item.price}</Text>
        </Pressable>
      )}
    />
  );
}

function Product() {
  const {sku} = useRoute().params as {sku: string};
  const product = useAnswer<{product: CatalogProduct}>(`/catalog/product/${sku}`)?.product;
  return (
    product && (
      <ScrollView>
        <View testID="Bare/ProductPicture">
          <Image source={{uri: getImagePath(product.image, '600x600')}} style={styles.largePicture} />
        </View>
        <Text testID="Bare/ProductName">{product.name}</Text>
        <Text testID="Bare/ProductPrice">{product.offers?.[0]?.price.selling_price}</Text>
      </ScrollView>
    )
  );
}

const Shop = () => (
  <Stack.Navigator>
    <Stack.Screen name="Categories" component={Categories} />
    <Stack.Screen name="Products" component={Products} />
    <Stack.Screen name="Product" component={Product} />
  </Stack.Navigator>
);

const linking: LinkingOptions<{Shop: NavigatorScreenParams<{Products: {key: string}}>}> = {
  prefixes: [],
  config: {screens: {Shop: {screens: {Products: ':key'}}}},
};

/** A minimal shop with the same libraries and backend: tabs, pictures and texts. */
const BareShop = () => (
  <NavigationContainer linking={linking}>
    <Tabs.Navigator screenOptions={{headerShown: false}}>
      <Tabs.Screen name="Shop" component={Shop} />
    </Tabs.Navigator>
  </NavigationContainer>
);

const styles = StyleSheet.create({
  product: {height: 250, padding: 10},
  picture: {width: 100, height: 100},
  largePicture: {width: 300, height: 300},
});

document.getElementById('boot-splash')?.remove();
AppRegistry.registerComponent('bare', () => BareShop);
AppRegistry.runApplication('bare', {rootTag: document.getElementById('root')});
