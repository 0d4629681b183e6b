import {StatusBar, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {VMButton} from '@/components/VMButton/VMButton';
import {BLACKFRIDAY_THEME} from '@/constants/constants';
import {openStorePage} from '@/features/updates/openStorePage';
import {t} from '@/i18n';
import {bootSplash} from '@/platform/bootSplash';
import {getMaintenanceState} from '@/state/selectors';
import {fonts} from '@/theme/fonts';
import {darkThemeStyles, themeStyles} from '@/theme/palettes';
import {isAndroid, MEDIUM_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {countdownText, isUpdateRequest, splitAtBlackFriday} from './maintenanceRules';
import {useMaintenanceRetry} from './useMaintenanceRetry';

/** Replaces the app during maintenance, before a campaign, or when the app must be updated. */
export function Maintenance() {
  const maintenance = useSelector(getMaintenanceState);
  const {isDark, isKelda} = useTheme();
  const insets = useSafeAreaInsets();
  const {isOffered, secondsLeft, retry} = useMaintenanceRetry(maintenance);

  const isBlackFriday = maintenance.theme === BLACKFRIDAY_THEME;
  const isDarkLook = isBlackFriday || isDark;
  const isUpdate = isUpdateRequest(maintenance.message);
  const isLocked = secondsLeft !== undefined;
  const {secondaryColor} = isDarkLook ? darkThemeStyles : themeStyles;
  const accent = isKelda ? themeStyles.primaryColor : themeStyles.secondaryColor;
  const CampaignPicture = isKelda ? Icons.BlackFridayKelda : Icons.BlackFridayVelmar;
  const MaintenancePicture = isKelda ? Icons.MaintenanceKelda : Icons.MaintenanceIcon;
  const Picture = maintenance.isCampaign ? CampaignPicture : MaintenancePicture;
  const message = maintenance.message || t(isBlackFriday ? 'blackFriday:title' : 'misc:maintenance');

  return (
    <View
      onLayout={() => bootSplash.hide({fade: true})}
      style={[styles.screen, {backgroundColor: isDarkLook ? darkThemeStyles.bgColor : themeStyles.white}]}
    >
      <StatusBar barStyle={isDarkLook ? 'light-content' : 'dark-content'} />
      <Picture />
      <Text style={[styles.text, {color: isDarkLook ? darkThemeStyles.textColor : themeStyles.darkGray}]}>
        {splitAtBlackFriday(message).map((piece, index) =>
          index % 2 === 1 ? (
            <Text key={index} style={{color: accent}}>
              {piece}
            </Text>
          ) : (
            piece
          ),
        )}
      </Text>
      {(isUpdate || isOffered) && (
        <VMButton
          disabled={isLocked && !isUpdate}
          buttonStyle={[styles.button, {backgroundColor: secondaryColor, borderColor: secondaryColor}]}
          disabledStyle={{backgroundColor: themeStyles.disabledGray, borderColor: themeStyles.divider}}
          buttonTextStyle={[sharedStyles.buttonText, isKelda && {color: themeStyles.white}]}
          onPress={() => void (isUpdate ? openStorePage() : retry())}
        >
          {isUpdate
            ? t('forceUpdate:title')
            : `${t('misc:retry')} ${isLocked ? `(${countdownText(secondsLeft)})` : ''}`}
        </VMButton>
      )}
      {isAndroid && <View style={{height: insets.bottom}} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: MEDIUM_SIZE},
  text: {
    fontFamily: fonts.mediumItalic,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
    marginVertical: 2 * MEDIUM_SIZE,
  },
  button: {height: 48, paddingVertical: 0},
});
