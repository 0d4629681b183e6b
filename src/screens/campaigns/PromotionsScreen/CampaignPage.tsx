/*
 * Shows one campaign, either as a choice of categories or as a list of products with a menu below.
 * `useCampaign` owns the place within the campaign, its data and its filters, while this component
 * adds the sorting and the sheet that is open. Choices from the header, the list of categories and
 * the sheets lead back into that hook or the sorting, and the elements are then rebuilt from the
 * category and products. After such a choice the list scrolls to its top, as the old position
 * means nothing in the new content.
 */
import type {FlashListRef} from '@shopify/flash-list';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {shareLink} from '@/components/Toast/shareLink';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {promotionsSortingOptions} from '@/constants/sorting';
import {CompareProductsSideBar} from '@/features/products/CompareProductsSideBar/CompareProductsSideBar';
import {useFlatMenu} from '@/features/tabBar/useFlatMenu';
import {t} from '@/i18n';
import type {PromotionCategory} from '@/models/promotions';
import {openTab} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {useTheme} from '@/theme/useTheme';

import {CampaignBanner} from './CampaignBanner';
import {type CampaignElement, formatHierarchy, getFilteredCategoryHierarchy} from './campaignElements';
import {CampaignHeader} from './CampaignHeader';
import {CampaignList} from './CampaignList';
import {type CampaignPlace, shareLinkOf} from './campaignPlace';
import {CampaignSheets} from './CampaignSheets';
import {SkeletonPromotions} from './SkeletonPromotions';
import {TopCategories} from './TopCategories';
import {useCampaign} from './useCampaign';
import {useLineActions} from './useLineActions';
import {VMPromotionsMenu} from './VMPromotionsMenu';

/**
 * One value for both sheets, so they can't be open at once. Undefined means that neither is.
 */
type OpenSheet = 'sort' | 'categories';

/** A campaign: its products in sections, or its categories first. */
export function CampaignPage({opened}: {opened: CampaignPlace}) {
  const {isDark, isTablet} = useTheme();
  const navigation = useAppNavigation();
  const tabBarInset = useTabBarInset();
  const list = useRef<FlashListRef<CampaignElement>>(null);
  const [sorting, setSorting] = useState(promotionsSortingOptions[0]);
  const [openSheet, setOpenSheet] = useState<OpenSheet>();
  const page = useCampaign(opened);
  const {place, campaign, tree, category, products, isLoading} = page;
  const isTeaserPromo = campaign?.is_teaser === 1;
  const lineActions = useLineActions(isTeaserPromo);
  useFlatMenu();

  // Needs both the campaign's type and a place that names no category yet. Opened at ['bf'] the
  // campaign starts with its categories, while ['bf', 'tv'] goes straight to the products.
  const startsWithCategories = campaign?.display_type === 2 && opened.levels.length < 2;
  // True only until a category is chosen, whereas `startsWithCategories` stays true and tells
  // `goBack` that there is a start to return to.
  const isAtCategories = startsWithCategories && page.isAtStart;
  const productCount = Object.keys(products ?? {}).length;
  // Stays empty until both the category and at least one product are there, which makes the list
  // show its placeholder. A line takes 3 products on a tablet and 2 on a phone.
  const elements =
    category && productCount > 0
      ? formatHierarchy(getFilteredCategoryHierarchy(category, products!, sorting), isTablet ? 3 : 2)
      : [];
  // The placeholder is then a failure or an empty result, not the skeleton.
  const hasMessage = !isLoading && !isAtCategories && elements.length === 0;
  // Messages are written for the ordinary background.
  const isDarkCampaign = !isDark && !!campaign?.display_theme && !hasMessage;
  // Covers both reasons for light text: the app's dark theme, or a dark campaign within the light
  // theme. `isDarkCampaign` alone is false in the dark theme, where the page needs no black
  // background of its own.
  const isOnDark = isDark || isDarkCampaign;

  // Does nothing while the categories fill the page, because the list isn't mounted and the ref is
  // null.
  const scrollToTop = () => list.current?.scrollToOffset({offset: 0, animated: true});
  // Builds the full path from the campaign down. 'audio' in the campaign 'bf' gives ['bf',
  // 'audio'], and a deeper category has the slugs of its parents in between.
  const openCategory = ({slug}: PromotionCategory, parents: readonly string[] = []) => {
    if (campaign) {
      page.openCategory([campaign.slug, ...parents, slug]);
      scrollToTop();
    }
  };
  // Returns true when the step back was dealt with here: first from the products to the
  // categories, then to the home tab if there is no earlier screen. False means that nothing was
  // done and the ordinary way back remains.
  const goBack = () => {
    if (startsWithCategories && !isAtCategories) {
      page.goToStart();
    } else if (!navigation.canGoBack()) {
      openTab(TabRoutes.HomeTab, ScreenRoutes.Home);
    } else {
      return false;
    }
    return true;
  };

  // The order counts: loading comes before a failure, so a retry shows the skeleton again, and a
  // failure comes before the empty messages, which would otherwise claim that there are no
  // products.
  const renderPlaceholder = () => {
    if (isLoading) {
      return <SkeletonPromotions rowsNumber={2} />;
    }
    if (page.hasFailed) {
      return <LoadFailure onRetry={() => void page.reload()} />;
    }
    return (
      <VMEmptyListView
        icon={Icons.Empty}
        title={t(page.hasEnded ? 'promotions:noCmapaignActive' : 'promotions:emptyCategory')}
      />
    );
  };
  // Doesn't depend on the elements, so the menu remains when a category turns out empty and
  // another can still be chosen. If the page was opened for a particular campaign, the loaded one
  // must have the same slug.
  const hasMenu =
    !!category && !isLoading && !isAtCategories && (!opened.levels[0] || opened.levels[0] === campaign?.slug);

  return (
    <Screen
      title={campaign?.name ?? t('promotions:title')}
      headerProps={{
        subtitle:
          productCount > 0 && !isAtCategories
            ? t('products:screenSubtitle', {numberOfProducts: productCount})
            : undefined,
        showSearchIcon: false,
        withShareButton: true,
        // Shares the current place, so the link follows the customer into a category. Until the
        // campaign has loaded, the general title stands in for its name.
        onShare: () => void shareLink(campaign?.name ?? t('promotions:title'), shareLinkOf(place)),
      }}
      onBack={goBack}
    >
      <View style={[styles.page, isDarkCampaign && styles.dark]}>
        {isAtCategories ? (
          <TopCategories
            categories={tree}
            header={<CampaignBanner campaign={campaign} isLoading={isLoading} />}
            bottomInset={tabBarInset}
            onOpen={openCategory}
          />
        ) : (
          <View style={[styles.page, {marginBottom: tabBarInset}]}>
            <CampaignList
              ref={list}
              elements={elements}
              header={
                <CampaignHeader
                  page={page}
                  isOnDark={isOnDark}
                  onOpenCategory={openCategory}
                  onFiltered={scrollToTop}
                />
              }
              placeholder={renderPlaceholder()}
              isOnDark={isOnDark}
              lineActions={lineActions}
            />
            {hasMenu && (
              <VMPromotionsMenu
                currentSorting={sorting.label}
                currentCategory={category.name}
                showSorting={!isTeaserPromo}
                showCategory={!isTeaserPromo && tree.length > 1}
                onSort={() => setOpenSheet('sort')}
                onCategories={() => setOpenSheet('categories')}
              />
            )}
          </View>
        )}
      </View>
      <CampaignSheets
        page={page}
        openSheet={openSheet}
        sorting={sorting}
        onSortChange={option => {
          setSorting(option);
          scrollToTop();
        }}
        onOpenCategory={openCategory}
        onFiltered={scrollToTop}
        onClose={() => setOpenSheet(undefined)}
      />
      <CompareProductsSideBar />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  dark: {backgroundColor: 'black'},
});
