/*
 * Draws the bar at the top of a screen in one of three modes: a title with buttons, a search field
 * supplied by the caller, or a product page whose bar grows to show a summary. The props decide
 * which buttons exist, and from that follow the side columns that keep the title centred. Only the
 * mode `productDetails` can expand, and the caller controls this through `showProductHeader`. Back
 * presses all go through one function that picks a single action.
 */
import {NavigationRouteContext} from '@react-navigation/native';
import {type ReactNode, use} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {type EdgeInsets, useSafeAreaInsets} from 'react-native-safe-area-context';

import {Icons} from '@/brands/Icons';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import type {CatalogProduct} from '@/models/product';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {cssAnimation, CssAnimatedView} from '@/platform/cssAnimation';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {HeaderButton, HeaderTestIds} from './HeaderButton';
import {ProductSummary} from './ProductSummary';

export const HeaderType = {
  detailed: 'detailed',
  withSearch: 'searchFull',
  productDetails: 'productDetails',
} as const;

/**
 * The values, not the keys, of `HeaderType`: the mode `withSearch` is passed as "searchFull".
 */
type HeaderMode = (typeof HeaderType)[keyof typeof HeaderType];

/**
 * Just the part of a navigation object that the header uses, so a test or a modal can pass a plain
 * object.
 */
interface HeaderNavigation {
  goBack: () => void;
  popToTop?: () => void;
}

export interface VMHeaderProps {
  /** The screen's navigation object. Without it there are no back and search buttons. */
  navigationRef?: HeaderNavigation;
  mode?: HeaderMode;
  title?: string;
  subtitle?: string;
  /** By default those of the window. */
  insets?: Pick<EdgeInsets, 'top'>;
  style?: StyleProp<ViewStyle>;
  showSearchIcon?: boolean;
  popToTopOnBack?: boolean;
  customBackAction?: () => void;
  /**
   * Shows the back button even without `navigationRef`. Pass `customBackAction` with it, as there
   * is otherwise nothing for a press to call.
   */
  withCustomBackButton?: boolean;
  showRotateIcon?: boolean;
  onRotatePress?: () => void;
  withShareButton?: boolean;
  onShare?: () => void;
  /**
   * Like the rotate and share buttons, shown only in the mode `detailed`.
   */
  withCancelButton?: boolean;
  onPressCancel?: () => void;
  withShadow?: boolean;
  productInfo?: CatalogProduct;
  /**
   * Has an effect only in the mode `productDetails`. Without `productInfo` the bar still grows,
   * but goes on showing the title.
   */
  showProductHeader?: boolean;
  /** The content of the mode "searchFull". */
  search?: ReactNode;
}

const HEIGHT = 50;
const PRODUCT_HEIGHT = 75;
/**
 * Minimum width of a side column, and also the padding that stands in for a missing one; the title
 * is centred only while both use the same value.
 */
const SIDE_WIDTH = 60;
/**
 * Shared by the growth of the bar and the fade of the summary, so that both end together.
 */
const EXPANSION = 200; // ms
/**
 * The cast is needed because React Native's `ViewStyle` doesn't list these CSS transition
 * properties.
 */
const growth = {
  transitionProperty: 'height',
  transitionDuration: `${EXPANSION}ms`,
  transitionTimingFunction: 'ease-in-out',
} as ViewStyle;
/**
 * Plays when the summary is mounted. There is no counterpart for leaving: on collapse the title
 * replaces the summary immediately, while the bar is still shrinking.
 */
const fadeIn = cssAnimation({
  from: {opacity: 0},
  to: {opacity: 1},
  duration: EXPANSION,
  easing: 'ease-in-out',
});

export function VMHeader({
  navigationRef,
  mode = HeaderType.detailed,
  title = '',
  subtitle,
  insets,
  style,
  showSearchIcon = true,
  popToTopOnBack = false,
  customBackAction,
  withCustomBackButton = false,
  showRotateIcon = false,
  onRotatePress,
  withShareButton = false,
  onShare,
  withCancelButton = false,
  onPressCancel,
  withShadow = true,
  productInfo,
  showProductHeader = false,
  search,
}: VMHeaderProps) {
  const {colors, roles} = useTheme();
  const windowInsets = useSafeAreaInsets();
  // Reading the context gives undefined outside a screen, where `useRoute` would throw. The header
  // can thus be rendered anywhere, and the search screen then simply gets no `from`.
  const currentRoute = use(NavigationRouteContext);
  // Given insets replace those of the window even when `top` is 0, which suits a header that
  // doesn't touch the top edge of the display.
  const topInset = (insets ?? windowInsets).top;

  const isProductMode = mode === HeaderType.productDetails;
  const isExpanded = isProductMode && showProductHeader;

  // Exactly one branch is taken: the custom action wins over `popToTopOnBack`, which wins over
  // `goBack`. If `popToTop` is asked for but missing, nothing happens. A long press on the button
  // does the same as a short one.
  const goBack = () => {
    if (customBackAction) {
      customBackAction();
    } else if (popToTopOnBack) {
      navigationRef?.popToTop?.();
    } else {
      navigationRef?.goBack();
    }
  };

  const hasBackButton = Boolean(navigationRef) || withCustomBackButton;
  const hasSearchButton = showSearchIcon && Boolean(navigationRef);
  const isDetailedMode = mode === HeaderType.detailed;
  // Must agree with the conditions of the buttons drawn below. If a button were missing here, its
  // column wouldn't be rendered; if one were counted in the wrong mode, an empty column would push
  // the title aside.
  const hasButtons =
    hasSearchButton || (isDetailedMode && (showRotateIcon || withShareButton || withCancelButton));

  // Padding and height come after `style`, so a caller can't override them. The height includes
  // the inset: with a top inset of 47 the bar is 97 high, or 122 when expanded. The left column is
  // rendered even without a back button if there are buttons on the right, as a counterweight for
  // the title.
  return (
    <CssAnimatedView
      style={[
        styles.bar,
        {backgroundColor: roles.bar},
        withShadow && styles.shadow,
        style,
        isProductMode && growth,
        {paddingTop: topInset, height: topInset + (isExpanded ? PRODUCT_HEIGHT : HEIGHT)},
      ]}
    >
      {mode === HeaderType.withSearch && search}
      {(isDetailedMode || isProductMode) && (
        <View style={[styles.row, isExpanded && styles.topAligned]}>
          {(hasBackButton || hasButtons) && (
            <View style={styles.side}>
              {hasBackButton && (
                <HeaderButton
                  label="Inapoi"
                  testID={HeaderTestIds.Back}
                  onPress={goBack}
                  onLongPress={goBack}
                >
                  <VMIconFont name="arrow-left" size={24} color={roles.text} />
                </HeaderButton>
              )}
            </View>
          )}
          <View style={[styles.middle, hasBackButton && !hasButtons && styles.centredTitle]}>
            {isExpanded && productInfo ? (
              <CssAnimatedView style={[styles.summary, fadeIn]}>
                <ProductSummary product={productInfo} />
              </CssAnimatedView>
            ) : (
              title !== '' && (
                <Text
                  role="heading"
                  aria-level={1}
                  numberOfLines={1}
                  style={[styles.title, {color: roles.text}]}
                >
                  {title}
                </Text>
              )
            )}
            {isDetailedMode && Boolean(subtitle) && (
              <Text numberOfLines={1} style={[styles.subtitle, {color: roles.mutedText}]}>
                {subtitle}
              </Text>
            )}
          </View>
          {hasButtons && (
            <View style={[styles.side, styles.buttons]}>
              {hasSearchButton && (
                <HeaderButton
                  label="Cauta"
                  testID={HeaderTestIds.Search}
                  onPress={() => navigateTo(ScreenRoutes.SearchScreen, {from: currentRoute?.name})}
                >
                  <VMIconFont name="search" size={26} color={roles.text} />
                </HeaderButton>
              )}
              {isDetailedMode && showRotateIcon && (
                <HeaderButton label="Roteste" testID={HeaderTestIds.Rotate} onPress={onRotatePress}>
                  <Icons.Rotate width={18} height={18} fill={roles.text} />
                </HeaderButton>
              )}
              {isDetailedMode && withShareButton && (
                <HeaderButton label="Distribuie" testID={HeaderTestIds.Share} onPress={onShare}>
                  <VMIconFont name="share" size={18} color={roles.text} />
                </HeaderButton>
              )}
              {isDetailedMode && withCancelButton && (
                <HeaderButton testID={HeaderTestIds.Cancel} onPress={onPressCancel}>
                  <Text style={[styles.cancel, {color: colors.primaryColor}]}>Renunta</Text>
                </HeaderButton>
              )}
            </View>
          )}
        </View>
      )}
    </CssAnimatedView>
  );
}

/**
 * A lone button of 40 plus padding of 10 on each side makes the right column 60, just like the
 * left one, so the title stays centred; more buttons push it to the left. With only a back button,
 * `centredTitle` adds the missing 60 as padding. When expanded, `topAligned` keeps the buttons in
 * the upper 50 of the bar, and the summary is 70 high to leave 5 free below it.
 */
const styles = StyleSheet.create({
  bar: {width: '100%', zIndex: 10},
  shadow: {
    shadowColor: '#000',
    shadowOffset: {width: 0, height: 2},
    shadowOpacity: 0.08,
    shadowRadius: 4,
    elevation: 4,
  },
  row: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  topAligned: {alignItems: 'flex-start'},
  side: {minWidth: SIDE_WIDTH, alignItems: 'center'},
  buttons: {flexDirection: 'row', justifyContent: 'center', paddingHorizontal: 10},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 5},
  centredTitle: {paddingRight: SIDE_WIDTH},
  summary: {width: '100%', height: PRODUCT_HEIGHT - 5},
  title: {fontFamily: fonts.boldFont, fontSize: 16, textAlign: 'center'},
  subtitle: {fontFamily: fonts.regularFont, fontSize: 12, textAlign: 'center'},
  cancel: {fontFamily: fonts.regularFont, fontSize: 12, textDecorationLine: 'underline'},
});
