/*
 * Shows the welcome pages as a horizontal pager, with dots, a text and two buttons below it. The
 * scroll position is the source of truth: swiping and the continue button both move the pager, and
 * its scroll events set the index that picks the text and the dot. Continuing from the last page
 * or skipping stores that the pages were seen and replaces this screen by the tabs.
 */
import {StackActions, useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {type NativeScrollEvent, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Icons} from '@/brands/Icons';
import {Screen} from '@/components/Screen/Screen';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {ScreenRoutes} from '@/navigation/routes';
import {deviceStorage} from '@/platform/storage';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {messages} from './welcomeMessages';

const SMALL_SCREEN_HEIGHT = 700;
/**
 * One picture per entry of messages, in the same order. The dots and the last page are counted
 * from messages, so both lists must have the same length.
 */
const pictures = [Icons.WelcomeFirst, Icons.WelcomeSecond, Icons.WelcomeThird];

/** The onboarding pages, shown until they have been finished or skipped once. */
export function WelcomeScreen() {
  const navigation = useNavigation();
  const {colors, isDark, isKelda, roles} = useTheme();
  const insets = useSafeAreaInsets();
  const {width, height} = useWindowDimensions();
  const pager = useRef<ScrollView>(null);
  // Set from the scroll events alone, so the text follows the page that is really in view.
  const [index, setIndex] = useState(0);
  // Until it is measured. Safari would snap to another page when pages without a width get one.
  const [pageWidth, setPageWidth] = useState(width - 2 * MEDIUM_SIZE);

  // Low windows get a narrower picture and smaller gaps, to leave room for the text and the
  // buttons.
  const isSmall = height < SMALL_SCREEN_HEIGHT;
  const pictureWidth = isKelda ? undefined : isSmall ? 220 : 265;
  const buttonColor = isKelda ? colors.primaryColor : colors.secondaryColor;
  const {title, message} = messages[index];

  // Rounds to the nearest page: with pages 350 wide, an offset of 170 gives 0 and 180 gives 1, so
  // the text changes halfway through a swipe.
  const followPager = ({contentOffset, layoutMeasurement}: NativeScrollEvent) => {
    const page = Math.round(contentOffset.x / layoutMeasurement.width);
    // Pulling past an end can give a page that doesn't exist, such as -1 for an offset of -200 at
    // a width of 350. A width of 0 can give NaN. Neither is a key of messages, so the index stays
    // valid; otherwise reading title from messages[index] would throw.
    if (page in messages) {
      setIndex(page);
    }
  };

  // Navigates without waiting for the storage, so a failed write doesn't hold the shopper up; it
  // merely leaves the pages unmarked as seen. Replacing the route takes this screen off the stack,
  // so going back doesn't return to it.
  const finish = () => {
    deviceStorage
      .setItem('welcome-presented', 'true')
      .catch(error => console.warn('The welcome pages will come again', error));
    navigation.dispatch(StackActions.replace(ScreenRoutes.Tab));
  };

  const goOn = () => {
    // Scrolls to the next page and leaves the index to followPager. From page 0 with a width of
    // 350 it goes to 350. The target uses the measured width, the same one the pages are drawn
    // with, so it meets the start of a page.
    if (index < messages.length - 1) {
      pager.current?.scrollTo({x: (index + 1) * pageWidth, animated: true});
    } else {
      finish();
    }
  };

  return (
    <Screen header={null}>
      <View
        style={[styles.content, {paddingTop: insets.top + 40, paddingBottom: insets.bottom + MEDIUM_SIZE}]}
      >
        <ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          decelerationRate="normal"
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          style={styles.pager}
          onLayout={({nativeEvent}) => setPageWidth(nativeEvent.layout.width)}
          onScroll={({nativeEvent}) => followPager(nativeEvent)}
        >
          {pictures.map((Picture, page) => (
            <View key={page} style={[styles.page, {width: pageWidth, height: height / 3}]}>
              <Picture width={pictureWidth} />
            </View>
          ))}
        </ScrollView>
        <View style={[sharedStyles.dotsContainer, styles.dots]}>
          {messages.map((_, page) => (
            <View
              key={page}
              style={[
                sharedStyles.dot,
                {backgroundColor: colors.primaryColor, opacity: page === index ? 1 : 0.5},
              ]}
            />
          ))}
        </View>
        <Text
          variant="headline"
          accessibilityRole="header"
          style={[styles.title, {color: roles.text, marginVertical: isSmall ? 15 : 20}]}
        >
          {title}
        </Text>
        <Text variant="lead" style={styles.message}>
          {message}
        </Text>
        <View style={[styles.buttons, {paddingTop: isSmall ? 40 : 50}]}>
          <VMButton
            accessabilityLabel="continueButton"
            buttonStyle={{backgroundColor: buttonColor, borderColor: buttonColor}}
            buttonTextStyle={[sharedStyles.buttonText, {color: isKelda ? colors.white : roles.textOnButton}]}
            onPress={goOn}
          >
            {t('misc:continue')}
          </VMButton>
          <VMButton
            accessabilityLabel="skipButton"
            buttonStyle={styles.skip}
            buttonTextStyle={[sharedStyles.buttonText, {color: isDark ? colors.secondaryColor : roles.text}]}
            onPress={finish}
          >
            {t('misc:skip')}
          </VMButton>
        </View>
      </View>
    </Screen>
  );
}

/**
 * flexGrow: 0 keeps the pager from taking the free height, which the automatic margin then uses to
 * push the buttons to the bottom. The minimum height of the message reserves the same room for
 * shorter texts.
 */
const styles = StyleSheet.create({
  content: {flex: 1, paddingHorizontal: MEDIUM_SIZE},
  pager: {flexGrow: 0},
  page: {alignItems: 'center', justifyContent: 'center'},
  dots: {marginTop: MEDIUM_SIZE},
  title: {textAlign: 'center'},
  message: {minHeight: 72, textAlign: 'center'},
  buttons: {gap: SMALL_SIZE, marginTop: 'auto', width: '100%', maxWidth: 480, alignSelf: 'center'},
  skip: {backgroundColor: 'transparent', borderColor: 'transparent'},
});
