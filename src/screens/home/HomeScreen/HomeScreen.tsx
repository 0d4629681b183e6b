import {useScrollToTop} from '@react-navigation/native';
import {useDeferredValue, useEffect, useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {iconsNames} from '@/brands/iconsNames';
import {FootPrintsAI} from '@/features/ads/FootPrintsAI';
import {UpdateApp} from '@/features/updates/UpdateApp';
import {VMBannerSlider} from '@/features/banners/VMBannerSlider/VMBannerSlider';
import {SearchHeader} from '@/features/search/SearchHeader';
import {editionConfig} from '@/config/editionConfig';
import {useFeatureFlag} from '@/config/featureFlags';
import {BOTTOM_TABS_HEIGHT} from '@/constants/constants';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {RefreshControl} from '@/platform/refreshControl';
import {retailMedia} from '@/platform/retailMedia';
import {SkeletonHomepage} from '@/screens/home/HomeScreen/placeholders/SkeletonHomepage';
import {SkeletonShopsBanners} from '@/screens/home/HomeScreen/placeholders/SkeletonShopsBanners';
import {getCategoriesListStart} from '@/state/categories/actions';
import {
  getCategoriesLoading,
  getCategoriesState,
  getProductFeeds,
  getPromotionCampaignInfoState,
} from '@/state/selectors';
import {useAppDispatch, useAppStore} from '@/state/storeHooks';
import {EXTRA_LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {askForPermissions} from './askForPermissions';
import {BannerLink} from './BannerLink';
import {CampaignBanner} from './CampaignBanner';
import {CategorySlider} from './CategorySlider';
import {FeedSlider} from './FeedSlider';
import {HistorySlider} from './HistorySlider';
import {OffersPlaceholder} from './OffersPlaceholder';
import {OtherOffers} from './OtherOffers';
import {ShopsStrip} from './ShopsStrip';
import {TeleSalesRow} from './TeleSalesRow';
import {useCampaignTakeover} from './useCampaignTakeover';
import {useFirstSight} from './useFirstSight';
import {useHomeBanners} from './useHomeBanners';
import {useOffersScroll} from './useOffersScroll';
import {useOnForeground} from '@/components/Screen/useOnForeground';

const REFRESHING_TIME = 1000; // ms
/** Farther down than this the shopper has seen the campaign's banner. */
const CAMPAIGN_REACHED = 1000;

/** The front of the shop. */
export function HomeScreen() {
  const {colors} = useTheme();
  const {bottom} = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const navigation = useAppNavigation();
  const {getFeatureFlagValue} = useFeatureFlag();
  const page = useRef<ScrollView>(null);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isCampaignReached, setIsCampaignReached] = useState(false);
  const campaign = useSelector(getPromotionCampaignInfoState);
  // What is out of sight, and new offers, are drawn in slices between which the page answers the finger.
  const {promoted, discounted, containers, feedLoading} = useDeferredValue(useSelector(getProductFeeds));
  const isFirstSight = useFirstSight();
  const {banners, areBannersLoading, shops, areShopsLoading, loadBanners} = useHomeBanners();
  const {followPage, placeBlock, showGroup, keepPlace} = useOffersScroll(page);
  const countsImpressions = getFeatureFlagValue('footPrintsAI');

  useScrollToTop(page);
  useCampaignTakeover();
  useOnForeground(() => {
    loadBanners();
    page.current?.scrollTo({y: 0, animated: true});
  });
  useEffect(() => {
    // The app asks for them while it starts.
    const state = store.getState();
    if (!getCategoriesLoading(state) && getCategoriesState(state).length === 0) {
      dispatch(getCategoriesListStart());
    }
    askForPermissions();
  }, [dispatch, store]);

  const refresh = () => {
    setIsRefreshing(true);
    loadBanners();
    dispatch(getCategoriesListStart());
    setTimeout(() => setIsRefreshing(false), REFRESHING_TIME);
  };

  const handleOnScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (countsImpressions) {
      retailMedia.reportScroll(nativeEvent);
    }
    followPage(nativeEvent.contentOffset.y);
    if (nativeEvent.contentOffset.y > CAMPAIGN_REACHED) {
      setIsCampaignReached(true);
    }
  };

  const offers = (title: string, source: string, products: typeof promoted) =>
    feedLoading ? (
      <OffersPlaceholder />
    ) : (
      products.length > 0 && <FeedSlider title={title} source={source} products={products} />
    );

  return (
    <View style={[styles.screen, {backgroundColor: colors.bgColor}]}>
      <UpdateApp />
      <SearchHeader withQRButton={false} />
      <ScrollView
        ref={page}
        testID="HomePage"
        contentContainerStyle={[
          styles.blocks,
          !areBannersLoading && banners.length === 0 && styles.withoutBanners,
          {paddingBottom: BOTTOM_TABS_HEIGHT + bottom + EXTRA_LARGE_SIZE},
        ]}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            tintColor={colors.primaryColor}
            colors={[colors.primaryColor]}
          />
        }
        onScroll={handleOnScroll}
        scrollEventThrottle={100}
      >
        {areBannersLoading ? (
          <SkeletonHomepage />
        ) : (
          banners.length > 0 && <VMBannerSlider banners={banners} campaignName={campaign?.name} />
        )}
        <CategorySlider />
        {areShopsLoading ? <SkeletonShopsBanners /> : shops.length > 0 && <ShopsStrip images={shops} />}
        {!isFirstSight && (
          <>
            {offers(t('home:topOffers'), 'top oferte', promoted)}
            {/* The customer's credit offers join here. */}
            {getFeatureFlagValue('resealedCatalog') && (
              <BannerLink
                picture={iconsNames.resealedBanner as number}
                testID="ResealedBanner"
                onPress={() => navigation.navigate(ScreenRoutes.ResealedListingScreen)}
              />
            )}
            {offers(t('home:promotions'), 'promotii', discounted)}
            <CampaignBanner isReached={isCampaignReached} />
            <HistorySlider />
            {containers.length > 0 && (
              <View onLayout={({nativeEvent}) => placeBlock(nativeEvent.layout.y)}>
                <OtherOffers groups={containers} onExpand={showGroup} onCollapse={keepPlace} />
              </View>
            )}
            {editionConfig.featureFlags.teleSales && <TeleSalesRow />}
            {countsImpressions && (
              <View onLayout={({nativeEvent}) => retailMedia.reportLayout(nativeEvent.layout)}>
                <FootPrintsAI />
              </View>
            )}
          </>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  blocks: {gap: EXTRA_LARGE_SIZE},
  withoutBanners: {paddingTop: MEDIUM_SIZE},
});
