import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {buildSettings} from '@/config/buildSettings';
import type {AccountMenu} from '@/features/menus/accountMenu';
import {MenuCard} from '@/features/menus/MenuCard';
import {t} from '@/i18n';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

const MENU: AccountMenu = [{children: [{description: 'Dev Menu', iconName: 'legacy', hasArrow: true}]}];

/** Ways to pages that testers need. Only in the test environment. */
export function DevMenuDetails() {
  const {bottom} = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  const [url, setUrl] = useState(buildSettings.BASE_URL);
  const [slug, setSlug] = useState('');

  const openBrand = (brand: string) => {
    setIsOpen(false);
    navigateTo(ScreenRoutes.ShopInShopScreen, {slug: brand});
  };
  const openPage = () => {
    setIsOpen(false);
    navigateTo(ScreenRoutes.StaticPageScreen, {url, title: 'Velmar'});
  };

  return (
    <>
      <MenuCard menu={MENU} onPress={() => setIsOpen(true)} />
      <BottomModal white maxSize={400} visible={isOpen} onClose={() => setIsOpen(false)}>
        <View style={[styles.sheet, {paddingBottom: bottom + MEDIUM_SIZE}]}>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <Text variant="heading">1. Webview app events</Text>
            <VMTextInput placeholderText="Introdu url site" value={url} onChange={setUrl} />
            <VMButton look="filled" size="medium" width={140} onPress={openPage}>
              Navigate
            </VMButton>
            <Text variant="heading">2. Shop in shop</Text>
            <View style={styles.brands}>
              <VMButton look="outlined" size="medium" width="48%" onPress={() => openBrand('apple')}>
                Vezi apple
              </VMButton>
              <VMButton look="outlined" size="medium" width="48%" onPress={() => openBrand('bauturi')}>
                Vezi bauturi
              </VMButton>
            </View>
            <VMTextInput placeholderText="Introdu slug SiS. Ex: apple" value={slug} onChange={setSlug} />
            <VMButton look="filled" size="medium" width={140} onPress={() => openBrand(slug)}>
              Vezi listing
            </VMButton>
          </ScrollView>
          <VMButton look="filled" size="medium" onPress={() => setIsOpen(false)}>
            {t('misc:close')}
          </VMButton>
        </View>
      </BottomModal>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: {flexShrink: 1, gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
  content: {gap: SMALL_SIZE},
  brands: {flexDirection: 'row', justifyContent: 'space-between'},
});
