/*
 * Creates one style sheet at import from the spacing constants, the font families and the light
 * palette. Sizes are fixed numbers that don't grow with the window. Small objects declared above
 * the sheet are spread or reused in several entries, so a change to one of them reaches each style
 * built on it. The containers with an absolute position take no room in the layout, so the content
 * behind them has to leave space itself. The dot styles are meant to be layered: `dot` gives shape
 * and half opacity, `activeDot` restores full opacity, and `inactiveDot` changes only the colour.
 */
import {StyleSheet} from 'react-native';

import {fonts} from './fonts';
import {leafCorners} from './leafCorners';
import {themeStyles} from './palettes';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from './scaling';

/**
 * Used under two names, `shadowContainer` and `cardShadow`, so a change here alters both. iOS
 * draws the shadow from the `shadow` properties, while Android goes by `elevation`; adjust them
 * together to keep the platforms alike.
 */
const faintShadow = {
  shadowColor: '#000',
  shadowOffset: {width: 0, height: 1},
  shadowOpacity: 0.05,
  shadowRadius: 2.22,
  elevation: 1,
} as const;

/**
 * The radius is half of the side, which makes the square a circle; change both together. With its
 * margins a dot takes up 7 + 5 + 5 = 17 in each direction, which leaves 10 between neighbours.
 */
const centredDot = {width: 7, height: 7, borderRadius: 3.5, margin: 5} as const;

/** Styles that several screens share. They don't follow dark mode. */
export const sharedStyles = StyleSheet.create({
  /** Not a style, but the `touchArea` of small controls. */
  hitSlop: {top: 10, left: 10, right: 10, bottom: 10},
  loaderContainer: {
    position: 'absolute',
    top: 0,
    left: 0,
    flex: 1,
    width: '100%',
    height: '100%',
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(52, 52, 52, 0.6)',
    zIndex: 9999,
  },
  shadowContainer: faintShadow,
  cardShadow: faintShadow,
  bottomContainer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: DEFAULT_SIZE,
    paddingHorizontal: MEDIUM_SIZE,
    backgroundColor: themeStyles.white,
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
    shadowColor: '#000',
    shadowOffset: {width: 0, height: 2},
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
  bottomContainerFlat: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: DEFAULT_SIZE,
    paddingHorizontal: MEDIUM_SIZE,
  },
  buttonBottomContainer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    zIndex: 999,
    borderTopStartRadius: 15,
    borderTopEndRadius: 15,
  },
  bottomSpacerButtons: {width: 19},
  primaryButton: {backgroundColor: themeStyles.secondaryColor, borderWidth: 0, height: 48},
  buttonText: {color: themeStyles.darkGray, fontFamily: fonts.mediumBoldFont, fontSize: 14, lineHeight: 18},
  backgroundComponent: {
    backgroundColor: themeStyles.oneyBgGray,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  handleComponent: {backgroundColor: themeStyles.oneyBgGray},
  dotsContainer: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center'},
  dot: {...centredDot, backgroundColor: themeStyles.primaryColor, opacity: 0.5},
  activeDot: {backgroundColor: themeStyles.primaryColor, opacity: 1},
  inactiveDot: {backgroundColor: themeStyles.starGray},
  cardContainer: {
    backgroundColor: themeStyles.white,
    marginHorizontal: DEFAULT_SIZE,
    marginBottom: SMALL_SIZE,
    ...leafCorners,
  },
  checkoutStepHeader: {marginTop: MEDIUM_SIZE, marginBottom: SMALL_SIZE, marginLeft: DEFAULT_SIZE},
  h1HeaderText: {fontFamily: fonts.boldFont, fontSize: 18, lineHeight: 24},
  h2HeaderText: {color: themeStyles.darkGray, fontFamily: fonts.boldFont, fontSize: 16, lineHeight: 21},
  h3HeaderText: {
    flex: 1,
    color: themeStyles.darkGray,
    fontFamily: fonts.boldFont,
    fontSize: 14,
    lineHeight: 18,
  },
  normalText: {color: themeStyles.darkGray, fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 20},
  verticalDivider: {height: 1, backgroundColor: themeStyles.divider},
  rowFlex: {flexDirection: 'row'},
  rowFlexCenter: {flexDirection: 'row', alignItems: 'center'},
  flex: {flex: 1},
});
