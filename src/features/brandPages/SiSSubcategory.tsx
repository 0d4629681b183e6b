import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import type {ShopInShopCategoryNode} from '@/models/promotions';
import {touchArea} from '@/platform/touchArea';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {bannerAt} from './bannerAt';
import {CategoryTiles} from './CategoryTiles';
import {openBrandLink} from './openBrandLink';
import {SiSBanner} from './SiSBanner';

interface SiSSubcategoryProps {
  /** To scroll to the section. */
  ref?: Ref<View>;
  category: ShopInShopCategoryNode;
  onPressChild: (child: ShopInShopCategoryNode) => void;
}

/** A category of a brand with its subcategories. */
export function SiSSubcategory({ref, category, onPressChild}: SiSSubcategoryProps) {
  const {colors} = useTheme();
  const {name, url, banners, children = []} = category;
  const top = bannerAt('top', banners);
  const bottom = bannerAt('bottom', banners);
  const shown = children.filter(({disabled}) => !disabled);

  return (
    <View ref={ref} collapsable={false}>
      <View style={styles.heading}>
        <Text variant="title" role="heading" style={styles.name}>
          {name}
        </Text>
        {!!url && (
          <Touchable
            role="link"
            label={`Vezi toate: ${name}`}
            testID="Brand/SeeAll"
            {...touchArea(10)}
            style={styles.link}
            onPress={() => openBrandLink(url)}
          >
            <Text variant="caption" style={{color: colors.callToAction}}>
              Vezi toate
            </Text>
            <VMIconFont name="arrow-right" size={16} color={colors.callToAction} />
          </Touchable>
        )}
      </View>
      {top && <SiSBanner banner={top} customStyle={styles.banner} />}
      {shown.length > 0 && <CategoryTiles nodes={shown} onPress={onPressChild} />}
      {bottom && <SiSBanner banner={bottom} customStyle={styles.banner} />}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: MEDIUM_SIZE,
    marginBottom: DEFAULT_SIZE,
  },
  name: {maxWidth: '80%'},
  link: {flexDirection: 'row', alignItems: 'center'},
  banner: {marginTop: 0},
});
