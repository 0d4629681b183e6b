/*
 * Shows campaign banners as pages with dots and handles their presses. The pager reports page
 * changes, which are kept in state here and passed to the dots. A press resolves the banner's
 * link, reports the selected promotion and then opens the destination.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {PictureOverlay} from '@/components/PictureField/PictureOverlay';
import {Touchable} from '@/components/Touchable/Touchable';
import {bannerLabel} from '@/features/banners/bannerLabel';
import {BannerPages} from '@/features/banners/BannerPages';
import {openDestination} from '@/navigation/openShopLink';
import {Picture} from '@/platform/picture';
import {useTheme} from '@/theme/useTheme';

import {readBannerLink} from '../readBannerLink';
import {BannerDots} from './BannerDots';
import type {SliderBanner} from './sliderBanners';
import {HOME_PAGE_PROMOTION, useHomePromotionEvents} from './useHomePromotionEvents';

const FADE_IN = 150; // ms

interface VMBannerSliderProps {
  banners: readonly SliderBanner[];
  /** The running campaign, for events. */
  campaignName?: string;
}

/** A pager with campaign pictures. It doesn't advance by itself. */
export function VMBannerSlider({banners, campaignName = ''}: VMBannerSliderProps) {
  const {colors, isDark, isTablet} = useTheme();
  const [activePage, setActivePage] = useState(0);
  const {reportSelectPromotion} = useHomePromotionEvents();

  // Must stay below the hooks: React needs the same hooks in the same order on each render, also
  // when the banners arrive later.
  if (banners.length === 0) {
    return null;
  }

  const press = ({link}: SliderBanner, position: number) => {
    // A link that leads nowhere ends the press here, so no selection is reported without a
    // destination to open.
    const destination = readBannerLink(link);
    if (!destination) {
      return;
    }
    // For a page the resolved address is reported, otherwise the link as it was received.
    // `creative_slot` counts from zero, unlike the test IDs, which count from one. The location is
    // passed explicitly because it would otherwise default to the campaign name, which may be
    // empty.
    reportSelectPromotion(
      {
        promotion_name: campaignName,
        creative_name: destination.kind === 'page' ? destination.address : link,
        creative_slot: position,
      },
      HOME_PAGE_PROMOTION,
    );
    openDestination(destination);
  };

  // The dots and the overlay come after the pages so that they are drawn on top of them.
  return (
    <View style={{backgroundColor: isDark ? colors.primaryBlack : colors.lighterGray}}>
      <BannerPages
        testID="BannerSlider"
        banners={banners}
        onPageChange={setActivePage}
        renderBanner={(banner, position, size) => {
          // The first banner is the one seen at once, so its picture gets high priority. Tablets
          // show the whole picture, other devices crop it to fill the page.
          return (
            <Touchable
              hasInnerFocusRing
              label={bannerLabel(banner.link)}
              testID={`Banner/${position + 1}`}
              disabled={!banner.link}
              onPress={() => press(banner, position)}
            >
              <Picture
                source={{uri: banner.imageUri}}
                recyclingKey={banner.imageUri}
                contentFit={isTablet ? 'contain' : 'cover'}
                priority={position === 0 ? 'high' : 'normal'}
                transition={FADE_IN}
                accessibilityLabel=""
                style={size}
              />
            </Touchable>
          );
        }}
      />
      <BannerDots count={banners.length} activePage={activePage} />
      <PictureOverlay />
    </View>
  );
}
