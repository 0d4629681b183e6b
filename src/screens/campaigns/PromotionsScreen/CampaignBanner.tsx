/*
 * Shows a campaign's banner, a placeholder while the campaign is loading, or nothing at all. Which
 * one it is depends on the picture first and on the loading state second.
 */
import {StyleSheet, View} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {WidePicture} from '@/components/WidePicture/WidePicture';
import type {PromotionCampaignData} from '@/models/promotions';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {getBannerUri} from '@/utils/images';

interface CampaignBannerProps {
  campaign: PromotionCampaignData['campaign'] | undefined;
  isLoading: boolean;
}

const PLACEHOLDER = [{height: 150}];
const RATIO = 2.4;

/** The campaign's picture. Not every campaign has one. */
export function CampaignBanner({campaign, isLoading}: CampaignBannerProps) {
  const picture = campaign?.properties?.banner3;
  // Without a picture there are two reasons to draw nothing: the campaign is known and has none,
  // or there is no campaign and none is on its way. What remains without a picture is the first
  // load, which shows the skeleton. A known picture stays visible during a reload.
  if (!picture && (campaign || !isLoading)) {
    return null;
  }
  return (
    <View style={styles.frame}>
      {picture ? (
        <WidePicture
          address={getBannerUri(picture)}
          expectedRatio={RATIO}
          accessibilityLabel={campaign.name}
        />
      ) : (
        <SkeletonContent isLoading layout={PLACEHOLDER} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {marginTop: DEFAULT_SIZE, marginHorizontal: DEFAULT_SIZE},
});
