/*
 * Stacks up to three badges: the product's first label, one extra badge and the campaign picture.
 * The label and the extra badge form one block, whose outer corners are rounded depending on which
 * of them are present. The theme and the disabled and inList flags then choose the colours and the
 * text size. The stack ignores touches, so the card below it still receives them.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {Icons} from '@/brands/Icons';
import {t} from '@/i18n';
import type {ProductLabel} from '@/models/catalogue';
import {fonts} from '@/theme/fonts';
import {themeStyles} from '@/theme/palettes';
import {PlainView} from '@/theme/plainElements';
import {BORDER_RADIUS} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * Being optional, firstLabel doubles as the switch for its badge. The three required flags control
 * the other two badges.
 */
interface CardBadgesProps {
  firstLabel?: ProductLabel;
  extraBenefits: boolean;
  isSuperPrice: boolean;
  isSpecialCampaign: boolean;
  disabled?: boolean;
  /** For list cards, where all badges have the same text size. */
  inList?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The badges at the top right corner of a card. */
export function CardBadges({
  firstLabel,
  extraBenefits,
  isSuperPrice,
  isSpecialCampaign,
  disabled = false,
  inList = false,
  style,
}: CardBadgesProps) {
  const {colors, isKelda} = useTheme();
  // Both flags share one badge. If both are set, its text is the super price one.
  const hasExtraBadge = extraBenefits || isSuperPrice;
  // Without this return an empty stack with the caller's position would still be rendered.
  if (!firstLabel && !hasExtraBadge && !isSpecialCampaign) {
    return null;
  }

  const labelColor = isKelda ? colors.labelsColor : colors.secondaryColor;
  const extraColor = isKelda ? colors.amber_100 : colors.primaryColor;
  // Used for the extra badge in the Kelda theme, also when the card is disabled. In the other
  // theme that text is white.
  const keldaExtraText = inList ? themeStyles.textColor : colors.black;

  // The upper badge of the block gets the first style and the lower one the last style. A label
  // together with an extra badge therefore splits the rounded corners between them, while a badge
  // on its own gets both. The campaign picture doesn't count here: a label above it still has its
  // lower corner rounded.
  return (
    <PlainView style={[styles.stack, style]}>
      {firstLabel && (
        <PlainView
          style={[
            styles.badge,
            styles.first,
            !hasExtraBadge && styles.last,
            {backgroundColor: disabled ? themeStyles.disabledProductText : labelColor},
          ]}
        >
          <Text numberOfLines={2} style={[styles.text, {color: disabled ? colors.white : colors.black}]}>
            {firstLabel.title}
          </Text>
        </PlainView>
      )}
      {hasExtraBadge && (
        <PlainView
          style={[
            styles.badge,
            !firstLabel && styles.first,
            styles.last,
            {backgroundColor: disabled ? themeStyles.mediumGray : extraColor},
          ]}
        >
          <Text
            style={[
              styles.text,
              isSuperPrice && !inList && styles.superPrice,
              {color: isKelda ? keldaExtraText : colors.white},
            ]}
          >
            {isSuperPrice ? t('product:superPrice') : t('product:extraBenefits')}
          </Text>
        </PlainView>
      )}
      {isSpecialCampaign && (
        <PlainView style={[styles.campaign, !firstLabel && !hasExtraBadge && styles.campaignAlone]}>
          <Icons.BlackFridayListingLabel width={69} height={18} />
        </PlainView>
      )}
    </PlainView>
  );
}

/**
 * superPrice enlarges the text from 9 to 11 and has to follow text in the style list to take
 * effect. campaignAlone adds the top margin that the first badge would otherwise provide.
 */
const styles = StyleSheet.create({
  stack: {width: 80, pointerEvents: 'none'},
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 18,
    paddingHorizontal: 4,
    paddingVertical: 3,
  },
  first: {marginTop: 5, borderTopRightRadius: BORDER_RADIUS},
  last: {borderBottomLeftRadius: BORDER_RADIUS},
  text: {fontFamily: fonts.boldFont, fontSize: 9, lineHeight: 12, textAlign: 'center'},
  superPrice: {fontSize: 11, lineHeight: 14},
  campaign: {alignSelf: 'flex-end'},
  campaignAlone: {marginTop: 8, marginRight: 1},
});
