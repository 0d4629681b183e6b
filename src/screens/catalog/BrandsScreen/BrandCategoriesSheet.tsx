import {ScrollView, StyleSheet, TouchableHighlight, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import type {BrandCategory} from '@/models/catalogue';
import {openShopLink} from '@/navigation/openShopLink';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getPageURL} from '@/utils/webAddresses';

import type {OpenBrand} from './useBrands';

interface BrandCategoriesSheetProps {
  brand: OpenBrand | undefined;
  isOpen: boolean;
  onClose: () => void;
}

/** The categories in which a brand has products. */
export function BrandCategoriesSheet({brand, isOpen, onClose}: BrandCategoriesSheetProps) {
  const {roles} = useTheme();

  const openCategory = (slug: string, category: BrandCategory) => {
    onClose();
    openShopLink(getPageURL(`/${category.url_key}/cpl/filtru/brand-3334/${slug}/`));
  };

  return (
    <BottomModal white visible={isOpen} onClose={onClose}>
      <ScrollView style={styles.content}>
        <Text role="heading" style={[styles.title, {color: roles.text}]}>
          Categorii produse {brand?.brandName}
        </Text>
        {brand?.categories.map(category => (
          <TouchableHighlight
            key={category.url_key}
            accessibilityRole="button"
            testID="Brands/Category"
            underlayColor={roles.pressed}
            style={styles.category}
            onPress={() => openCategory(brand.slug, category)}
          >
            <Text style={[styles.name, {color: roles.text}]}>
              {category.name} <Text style={{color: roles.placeholder}}>({category.count})</Text>
            </Text>
          </TouchableHighlight>
        ))}
      </ScrollView>
      <View style={styles.action}>
        <VMButton accessabilityLabel="Brands/Close" buttonTextStyle={styles.buttonText} onPress={onClose}>
          {t('misc:close')}
        </VMButton>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 0, maxHeight: 400},
  title: {
    paddingHorizontal: DEFAULT_SIZE,
    paddingBottom: SMALL_SIZE,
    fontFamily: fonts.boldFont,
    fontSize: 18,
    lineHeight: 24,
  },
  category: {minHeight: 44, justifyContent: 'center', paddingHorizontal: DEFAULT_SIZE},
  name: {fontFamily: fonts.regularFont, fontSize: 15, lineHeight: 20},
  action: {padding: DEFAULT_SIZE},
  buttonText: {fontFamily: fonts.mediumBoldFont, fontSize: 16},
});
