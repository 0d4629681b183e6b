/*
 * Shows subcategories as a horizontal row of cards and reports the pressed one to the parent. The
 * scroll view measures its content and its own width into state and writes its offset to a shared
 * value; the scroll bar below turns these three into the size and place of its thumb.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';

import {PictureOverlay} from '@/components/PictureField/PictureOverlay';
import {VMImage} from '@/components/VMImage/VMImage';
import {categoryPicture} from '@/features/categories/categoryPicture';
import type {CatalogCategory} from '@/models/catalogue';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {activeOpacity, DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {SubcategoriesScrollBar} from './SubcategoriesScrollBar';

/** A row with more cards has a scroll bar. */
const CARDS_WITHOUT_BAR = 4;

interface SubcategoriesCardsProps {
  items: readonly CatalogCategory[];
  onPressItem: (item: CatalogCategory) => void;
}

export function SubcategoriesCards({items, onPressItem}: SubcategoriesCardsProps) {
  const {isDark, roles} = useTheme();
  // A shared value instead of state, so that scrolling moves the thumb without rendering all the
  // cards again.
  const scrollOffset = useSharedValue(0);
  // Both widths are placeholders until the scroll view has reported its layout and content size.
  // Unlike the offset they change rarely, so state is enough.
  const [contentWidth, setContentWidth] = useState(1);
  const [visibleWidth, setVisibleWidth] = useState(0);

  // Four cards have no bar, five have one. Both widths lose the horizontal padding before they
  // reach it: the bar's track has the same margin on either side, so the reduced visible width is
  // exactly the track's width, on which the thumb calculation relies.
  return (
    <View>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.row}
        contentContainerStyle={styles.content}
        onScroll={({nativeEvent}) => scrollOffset.set(nativeEvent.contentOffset.x)}
        onContentSizeChange={setContentWidth}
        onLayout={({nativeEvent}) => setVisibleWidth(nativeEvent.layout.width)}
      >
        {items.map(item => (
          <TouchableOpacity
            key={item.id}
            accessibilityRole="button"
            activeOpacity={activeOpacity}
            style={[styles.card, sharedStyles.shadowContainer, {backgroundColor: roles.surface}]}
            onPress={() => onPressItem(item)}
          >
            <View style={[styles.picture, isDark && styles.darkPicture]}>
              <VMImage source={{uri: categoryPicture(item)}} resizeMode="contain" style={styles.image} />
              <PictureOverlay />
            </View>
            <View style={styles.nameArea}>
              <Text numberOfLines={2} style={[styles.name, {color: roles.linkedName}]}>
                {item.name}
              </Text>
            </View>
          </TouchableOpacity>
        ))}
      </ScrollView>
      {items.length > CARDS_WITHOUT_BAR && (
        <SubcategoriesScrollBar
          offset={scrollOffset}
          visibleWidth={visibleWidth - 2 * DEFAULT_SIZE}
          contentWidth={contentWidth - 2 * DEFAULT_SIZE}
        />
      )}
    </View>
  );
}

/**
 * Picture and name share the height inside the padding at 1.5 to 1, so the picture gets 60
 * percent. In the dark theme it also gets a white ground.
 */
const styles = StyleSheet.create({
  row: {marginTop: DEFAULT_SIZE},
  content: {gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
  card: {
    width: 140,
    height: 200,
    padding: DEFAULT_SIZE,
    ...leafCorners,
  },
  picture: {flex: 1.5},
  darkPicture: {overflow: 'hidden', padding: 4, borderRadius: 4, backgroundColor: '#fff'},
  image: {width: '100%', height: '100%'},
  nameArea: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  name: {fontFamily: fonts.regularFont, fontSize: 18, lineHeight: 22, textAlign: 'center'},
});
