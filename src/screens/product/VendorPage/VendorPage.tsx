import {ScrollView, StyleSheet} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {t} from '@/i18n';
import {openTab} from '@/navigation/navigate';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import {useVendor} from './useVendor';
import {VendorInfo} from './VendorInfo';
import {VendorMenu} from './VendorMenu';
import {VendorProducts} from './VendorProducts';

/** The page of a marketplace seller. */
export function VendorPage() {
  const {url_key = ''} = useRouteParams<'VendorPage'>() ?? {};
  const bottom = useTabBarInset();
  const navigation = useAppNavigation();
  const vendor = useVendor(url_key);
  const {seller} = vendor;

  const content = () => {
    if (vendor.isLoading) {
      return <SkeletonContent isLoading layout={[bone, bone, bone, bone]} containerStyle={styles.skeleton} />;
    }
    if (vendor.hasFailed) {
      return <LoadFailure onRetry={() => void vendor.reload()} />;
    }
    if (!seller) {
      return (
        <VMEmptyListView
          title="Magazinul nu a fost gasit"
          buttonChildren={t('basket:backToShopping')}
          onButtonPress={() => openTab(TabRoutes.HomeTab, ScreenRoutes.Home)}
        />
      );
    }
    return (
      <ScrollView contentContainerStyle={[styles.blocks, {paddingBottom: bottom + DEFAULT_SIZE}]}>
        <VendorInfo seller={seller} />
        <VendorMenu seller={seller} summary={vendor.summary} />
        <VendorProducts
          seller={seller}
          categories={vendor.categories}
          isLoading={vendor.areCategoriesLoading}
          hasFailed={vendor.haveCategoriesFailed}
          onRetry={() => void vendor.reloadCategories()}
        />
      </ScrollView>
    );
  };

  /** After a link there may be no screen below. */
  const openTabs = () => {
    const isAlone = !navigation.canGoBack();
    if (isAlone) {
      navigation.navigate(ScreenRoutes.Tab);
    }
    return isAlone;
  };

  return (
    <Screen title="Magazin" headerProps={{showSearchIcon: false}} onBack={openTabs} testID="VendorPage">
      {content()}
    </Screen>
  );
}

const bone = {height: 250};

const styles = StyleSheet.create({
  blocks: {gap: MEDIUM_SIZE, paddingTop: DEFAULT_SIZE},
  skeleton: {flex: 1, overflow: 'hidden', gap: DEFAULT_SIZE, padding: MEDIUM_SIZE},
});
