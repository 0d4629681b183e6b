import {useEffect, useEffectEvent} from 'react';
import {useSelector} from 'react-redux';

import {defaultCampaignBanner} from '@/brands/defaultCampaignBanner';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {
  HOME_PAGE_PROMOTION,
  useHomePromotionEvents,
} from '@/features/banners/VMBannerSlider/useHomePromotionEvents';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {resetPromotion} from '@/state/promotion/actions';
import {getPromotionCampaignInfoState, getPromotionFetching} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {getBannerUri} from '@/utils/images';

import {BannerLink} from './BannerLink';
import {useHomeSizes} from './homeSizes';

/** The way to the running campaign. `isReached`: the shopper has scrolled to where it stands. */
export function CampaignBanner({isReached}: {isReached: boolean}) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const {banner} = useHomeSizes();
  const campaign = useSelector(getPromotionCampaignInfoState);
  const isLoading = useSelector(getPromotionFetching);
  const {reportSelectPromotion, reportViewPromotion} = useHomePromotionEvents();

  const reportView = useEffectEvent(() => {
    if (campaign && isReached) {
      reportViewPromotion({
        promotion_name: HOME_PAGE_PROMOTION,
        creative_name: campaign.slug,
        creative_slot: 1,
      });
    }
  });
  useEffect(() => reportView(), [campaign, isReached]);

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
    dispatch(resetPromotion());
    navigation.navigate(ScreenRoutes.PromotionsScreen);
  };
  const picture = campaign.properties?.banner3;

  return (
    <BannerLink
      picture={picture ? {uri: getBannerUri(picture)} : defaultCampaignBanner}
      testID="CampaignBanner"
      onPress={open}
    />
  );
}
