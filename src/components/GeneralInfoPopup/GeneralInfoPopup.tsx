/*
 * Lays out a picture, a title and a text in a scroll view, with an action bar after it for the
 * buttons. The component keeps no state: texts, callbacks and insets come from the caller, and the
 * colours from the theme. The scroll view gets a minimum height from the window, and its bottom
 * padding leaves room for the bar, so that the end of the text can be scrolled clear of the
 * buttons.
 */
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import type {EdgeInsets} from 'react-native-safe-area-context';

import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMIcon, type VMIconProps} from '@/components/VMIcon/VMIcon';
import {getWarningLook} from '@/components/VMWarningCard/warningLook';
import {fonts} from '@/theme/fonts';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

// The bar overlaps the bottom of the scroll view.
const BUTTON_BAR_HEIGHT = 80;

interface GeneralInfoPopupProps {
  /** An image of `iconsNames`. */
  iconName: VMIconProps['name'];
  title: string;
  content: string;
  /**
   * An empty string counts as no warning, and the box is left out.
   */
  warningMessage?: string;
  primaryBtn?: string;
  secondaryBtn?: string;
  onPressPrimaryBtn?: () => void;
  onPressSecondaryBtn?: () => void;
  /**
   * The bottom inset is added to the space kept for the bar: an inset of 34 gives a padding of 80
   * + 34 = 114. Without insets the padding is 80. The bar gets the same object, so both work from
   * the same value.
   */
  insets?: EdgeInsets;
}

/** Content of a sheet: a picture, a title, a text and buttons. */
export function GeneralInfoPopup({
  iconName,
  title,
  content,
  warningMessage,
  primaryBtn,
  secondaryBtn,
  onPressPrimaryBtn,
  onPressSecondaryBtn,
  insets,
}: GeneralInfoPopupProps) {
  const {colors, isDark, roles} = useTheme();
  // Comes from the hook, so the minimum height follows a rotation or a resized window. A height of
  // 800 gives 800 / 2 + 50 = 450.
  const {height: windowHeight} = useWindowDimensions();

  return (
    <View style={styles.popup}>
      <ScrollView
        bounces={false}
        style={{backgroundColor: roles.sheet}}
        contentContainerStyle={[
          styles.body,
          {
            minHeight: windowHeight / 2 + 50,
            paddingBottom: BUTTON_BAR_HEIGHT + (insets?.bottom ?? 0),
          },
        ]}
      >
        <VMIcon name={iconName} resizeMode="contain" customStyles={styles.picture} />
        <Text variant="title" accessibilityRole="header" style={styles.title}>{` ${title} `}</Text>
        <Text variant="lead" style={styles.content}>{` ${content} `}</Text>
        {!!warningMessage && (
          <View style={[getWarningLook(isDark), styles.warning, {borderColor: colors.secondaryColor}]}>
            <Text style={styles.warningText}>{warningMessage}</Text>
          </View>
        )}
      </ScrollView>
      <VMBottomActionArea
        isFromModal
        primaryButton={primaryBtn}
        secondaryButton={secondaryBtn}
        onPressPrimaryButton={onPressPrimaryBtn}
        onPressSecondaryButton={onPressSecondaryBtn}
        insets={insets}
      />
    </View>
  );
}

/**
 * The body centres its children, so the warning needs its own stretch to reach across the sheet.
 */
const styles = StyleSheet.create({
  // On a small screen the texts scroll, and the buttons stay visible.
  popup: {flexShrink: 1},
  body: {alignItems: 'center', paddingTop: MEDIUM_SIZE},
  picture: {width: 160, height: 143},
  title: {width: '70%', marginTop: 25, marginBottom: MEDIUM_SIZE, textAlign: 'center'},
  content: {marginTop: MEDIUM_SIZE, marginBottom: 50, marginHorizontal: 25, textAlign: 'center'},
  warning: {
    alignSelf: 'stretch',
    marginHorizontal: DEFAULT_SIZE,
    marginBottom: MEDIUM_SIZE,
    paddingVertical: DEFAULT_SIZE,
    paddingHorizontal: SMALL_SIZE,
  },
  warningText: {
    color: themeStyles.darkGray,
    fontFamily: fonts.regularFont,
    fontSize: 16,
    lineHeight: 20,
  },
});
