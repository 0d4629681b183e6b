import {Pressable} from 'react-native';

import {BannerPages} from '@/features/banners/VMBannerSlider/BannerPages';
import {openAddress} from '@/platform/links';
import {type DisplayAd, retailMedia} from '@/platform/retailMedia';
import {getTestIdAccessibilityLabel} from '@/utils/testIds';

import {FootPrintsBannerImage} from './FootPrintsBannerImage';

const visit = (ad: DisplayAd) => {
  if (ad.linkUrl) {
    retailMedia.reportVisit(ad);
    void openAddress(ad.linkUrl);
  }
};

export function FootPrintsBanner({banners}: {banners: readonly DisplayAd[]}) {
  return (
    <BannerPages
      banners={banners}
      renderBanner={(ad, position, {width, height}) => {
        const testID = `Ad/${position + 1}`;
        return (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={getTestIdAccessibilityLabel(testID)}
            testID={testID}
            style={{height}}
            onPress={() => visit(ad)}
          >
            <FootPrintsBannerImage uri={ad.contentUrl} width={width} />
          </Pressable>
        );
      }}
    />
  );
}
