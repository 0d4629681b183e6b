/*
 * Shows the current campaign from the store as a banner and reports its views and presses to
 * analytics. The page tells through a prop when it has been scrolled far enough, and the view is
 * reported once both the campaign and that signal are there. A press is reported before the
 * promotions screen opens.
 */
import {useEffect, useEffectEvent} from 'react';
import {useSelector} from 'react-redux';

import {defaultCampaignBanner} from '@/brands/defaultCampaignBanner';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {getPromotionCampaignInfoState, getPromotionFetching} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {getBannerUri} from '@/utils/images';

import {BannerLink} from './BannerLink';
import {useHomeSizes} from './homeSizes';
import {HOME_PAGE_PROMOTION, useHomePromotionEvents} from './VMBannerSlider/useHomePromotionEvents';

interface CampaignBannerProps {
  /** The page has been scrolled to the banner. */
  isSeen: boolean;
}

/** Opens the current campaign. */
export function CampaignBanner({isSeen}: CampaignBannerProps) {
  const navigation = useAppNavigation();
  const {banner} = useHomeSizes();
  const campaign = useSelector(getPromotionCampaignInfoState);
  const isLoading = useSelector(getPromotionFetching);
  const {reportSelectPromotion, reportViewPromotion} = useHomePromotionEvents();

  // An effect event reads the latest props without being a dependency, so a render that changes
  // neither the campaign nor the signal reports nothing.
  const reportView = useEffectEvent(() => {
    if (campaign && isSeen) {
      reportViewPromotion({
        promotion_name: HOME_PAGE_PROMOTION,
        creative_name: campaign.slug,
        creative_slot: 1,
      });
    }
  });
  // Stands before the early returns because hooks must run in the same order on each render. A new
  // campaign object while the banner counts as seen is reported again.
  useEffect(() => reportView(), [campaign, isSeen]);

  if (isLoading) {
    return <SkeletonContent isLoading containerStyle={{marginHorizontal: DEFAULT_SIZE}} layout={[banner]} />;
  }
  if (!campaign) {
    return null;
  }

  const open = () => {
    reportSelectPromotion({
      promotion_name: HOME_PAGE_PROMOTION,
      creative_name: campaign.slug,
      creative_slot: 1,
    });
    navigation.navigate(ScreenRoutes.PromotionsScreen);
  };
  // A campaign without this picture still gets a banner, with the default artwork of the brand.
  const picture = campaign.properties?.banner3;

  return (
    <BannerLink
      picture={picture ? {uri: getBannerUri(picture)} : defaultCampaignBanner}
      label={campaign.name}
      testID="CampaignBanner"
      onPress={open}
    />
  );
}
