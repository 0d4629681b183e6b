/*
 * Puts each ad into a page of the shared banner pager and makes it tappable. The pager supplies
 * the size: the height goes to the touchable, the width to the picture inside it.
 */
import {Touchable} from '@/components/Touchable/Touchable';
import {bannerLabel} from '@/features/banners/bannerLabel';
import {BannerPages} from '@/features/banners/BannerPages';
import {openAddress} from '@/platform/links';
import {type DisplayAd, retailMedia} from '@/platform/retailMedia';

import {FootPrintsBannerImage} from './FootPrintsBannerImage';

/**
 * The report isn't awaited, so opening the link doesn't depend on its outcome. An ad without a
 * link isn't reported either.
 */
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
      renderBanner={(ad, position, {width, height}) => (
        <Touchable
          hasInnerFocusRing
          label={`Publicitate: ${bannerLabel(ad.linkUrl)}`}
          testID={`Ad/${position + 1}`}
          activeOpacity={1}
          style={{height}}
          onPress={() => visit(ad)}
        >
          <FootPrintsBannerImage uri={ad.contentUrl} width={width} />
        </Touchable>
      )}
    />
  );
}
