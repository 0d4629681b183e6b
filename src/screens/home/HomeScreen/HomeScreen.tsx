/*
 * Lays out the home page as one scroll view and feeds its blocks from banner requests, the
 * category tree and the store. Banners, categories and shops come first; the offers and the blocks
 * after them are added only after the first paint. Scrolling drives three things from one handler:
 * impression counting, the remembered page offset and the signal that the campaign banner has been
 * seen. Pulling down or returning to the app reloads the banners, and the blocks show placeholders
 * or disappear depending on what has arrived.
 */
import {useScrollToTop} from '@react-navigation/native';
import {useDeferredValue, useEffect, useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {iconsNames} from '@/brands/iconsNames';
import {PullToRefresh} from '@/components/PullToRefresh/PullToRefresh';
import {Screen} from '@/components/Screen/Screen';
import {useOnForeground} from '@/components/Screen/useOnForeground';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {editionConfig} from '@/config/editionConfig';
import {useFeatureFlag} from '@/config/featureFlags';
import {FootPrintsAI} from '@/features/ads/FootPrintsAI';
import {useCategoryTree} from '@/features/categories/useCategoryTree';
import {FintaraBanner} from '@/features/credit/FintaraBanner/FintaraBanner';
import {SearchHeader} from '@/features/search/SearchHeader';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {retailMedia} from '@/platform/retailMedia';
import {getProductFeeds, getPromotionCampaignInfoState} from '@/state/selectors';
import {EXTRA_LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import {BannerLink} from './BannerLink';
import {CampaignBanner} from './CampaignBanner';
import {CategorySlider} from './CategorySlider';
import {FeedSlider} from './FeedSlider';
import {HistorySlider} from './HistorySlider';
import {OffersPlaceholder} from './OffersPlaceholder';
import {OtherOffers} from './OtherOffers';
import {SkeletonHomepage} from './placeholders/SkeletonHomepage';
import {SkeletonShopsBanners} from './placeholders/SkeletonShopsBanners';
import {requestPermissions} from './requestPermissions';
import {ShopsStrip} from './ShopsStrip';
import {TeleSalesRow} from './TeleSalesRow';
import {UpdateApp} from './UpdateApp';
import {useCampaignTakeover} from './useCampaignTakeover';
import {useHomeBanners} from './useHomeBanners';
import {useIsAfterFirstPaint} from './useIsAfterFirstPaint';
import {useOffersScroll} from './useOffersScroll';
import {VMBannerSlider} from './VMBannerSlider/VMBannerSlider';

/** The refresh indicator ends after this time, whether or not the answers are there. */
const REFRESHING_TIME = 1000; // ms
/** Scroll offset from which the campaign's banner counts as seen. */
const CAMPAIGN_BANNER_OFFSET = 1000;

/** The first screen of the app. */
export function HomeScreen() {
  const tabBarInset = useTabBarInset();
  const navigation = useAppNavigation();
  const {getFeatureFlagValue} = useFeatureFlag();
  // Shared by the hooks that scroll the page: back to the top, to an opened group of offers, and
  // to the offset from before.
  const page = useRef<ScrollView>(null);
  const [isRefreshing, setIsRefreshing] = useState(false);
  // Only ever set to true, so scrolling back up doesn't make the campaign banner report a second
  // view.
  const [isCampaignSeen, setIsCampaignSeen] = useState(false);
  const campaign = useSelector(getPromotionCampaignInfoState);
  // Deferred: rendering the offers may be interrupted, so that scrolling and presses stay responsive.
  const {promoted, discounted, containers, feedLoading} = useDeferredValue(useSelector(getProductFeeds));
  const isAfterFirstPaint = useIsAfterFirstPaint();
  const {banners, areBannersLoading, shops, areShopsLoading, reloadBanners} = useHomeBanners();
  // Only the reload is needed here, for the pull to refresh. The category slider calls the same
  // hook for its data.
  const {reload: reloadCategories} = useCategoryTree();
  // The offset of the offers block comes from its onLayout, whose y is measured from the parent.
  // It matches the scroll offset because the wrapping View sits directly in the scroll content;
  // the fragment around it adds no view. Another View in between would shift it.
  const {savePageOffset, saveBlockOffset, scrollToGroup, restorePageOffset} = useOffersScroll(page);
  // Gates the scroll reports, the layout reports and the ad block itself, so the three are on or
  // off together.
  const countsImpressions = getFeatureFlagValue('footPrintsAI');

  // React Navigation scrolls the page to the top when the tab that is already active is pressed.
  useScrollToTop(page);
  useCampaignTakeover();
  // Coming back to the app starts the shopper at the top with freshly requested banners. The
  // optional call does nothing when the scroll view isn't mounted.
  useOnForeground(() => {
    void reloadBanners();
    page.current?.scrollTo({y: 0, animated: true});
  });
  // The empty dependency list ties the request to the mounting of the screen, not to its renders.
  useEffect(() => requestPermissions(), []);

  // Reloads banners and categories without waiting for either. The indicator follows a timer
  // instead, so a slow or failed answer can't leave it spinning.
  const refresh = () => {
    setIsRefreshing(true);
    void reloadBanners();
    void reloadCategories();
    setTimeout(() => setIsRefreshing(false), REFRESHING_TIME);
  };

  // Runs for each scroll event, so it does little: the offset goes to the hook, and setting the
  // seen flag again to true changes nothing. The comparison is strict, so an offset of exactly
  // 1000 doesn't count as seen.
  const handleOnScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (countsImpressions) {
      retailMedia.reportScroll(nativeEvent);
    }
    savePageOffset(nativeEvent.contentOffset.y);
    if (nativeEvent.contentOffset.y > CAMPAIGN_BANNER_OFFSET) {
      setIsCampaignSeen(true);
    }
  };

  // Chooses what stands in place of a product feed: a placeholder while the feeds load, a slider
  // when there are products, otherwise nothing. Comparing the length with 0 matters, since a bare
  // length of 0 would be rendered as a number outside a Text. Both feeds share one loading flag,
  // so their placeholders come and go together.
  const offers = (title: string, source: string, products: typeof promoted) =>
    feedLoading ? (
      <OffersPlaceholder />
    ) : (
      products.length > 0 && <FeedSlider title={title} source={source} products={products} />
    );

  return (
    <Screen
      header={
        <>
          <UpdateApp />
          <SearchHeader withQRButton={false} />
        </>
      }
    >
      <ScrollView
        ref={page}
        testID="HomePage"
        contentContainerStyle={[
          styles.blocks,
          !areBannersLoading && banners.length === 0 && styles.withoutBanners,
          {paddingBottom: tabBarInset + EXTRA_LARGE_SIZE},
        ]}
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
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
        {isAfterFirstPaint && (
          <>
            {offers(t('home:topOffers'), 'top oferte', promoted)}
            <FintaraBanner />
            {getFeatureFlagValue('resealedCatalog') && (
              <BannerLink
                picture={iconsNames.resealedBanner as number}
                label="Produse resigilate"
                testID="ResealedBanner"
                onPress={() => navigation.navigate(ScreenRoutes.ResealedListingScreen)}
              />
            )}
            {offers(t('home:promotions'), 'promotii', discounted)}
            <CampaignBanner isSeen={isCampaignSeen} />
            <HistorySlider />
            {containers.length > 0 && (
              <View onLayout={({nativeEvent}) => saveBlockOffset(nativeEvent.layout.y)}>
                <OtherOffers groups={containers} onExpand={scrollToGroup} onCollapse={restorePageOffset} />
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
    </Screen>
  );
}

/**
 * The gap spaces the blocks, so one that renders nothing leaves no hole. The extra top padding
 * applies only once the banners have loaded and turned out empty, when another block moves to the
 * top of the page.
 */
const styles = StyleSheet.create({
  blocks: {gap: EXTRA_LARGE_SIZE},
  withoutBanners: {paddingTop: MEDIUM_SIZE},
});
