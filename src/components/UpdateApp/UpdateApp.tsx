/*
 * Shows a pop-up when `updateKind` reports an update that the user hasn't refused yet. Once the
 * store version is known, an effect reads the stored refusal and sets both the kind of update and
 * the visibility. The first button opens the store page and leaves the pop-up open. A recommended
 * update can also be refused, which is stored under the store's version; a forced one has no
 * button for that.
 */
import {useEffect, useState} from 'react';
import {Image, StyleSheet, Text} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {deviceInfo} from '@/platform/deviceInfo';
import {deviceStorage} from '@/platform/storage';
import {fonts} from '@/theme/fonts';
import {themeStyles} from '@/theme/palettes';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

import {openStorePage} from './openStorePage';
import {PopUp} from './PopUp';
import {updateKind, type UpdateKind} from './updateKind';
import {useGetStoreVersion} from './useGetStoreVersion';

/**
 * The version is part of the key, so a refusal counts for that version alone: after
 * "seen2.1.0update" is stored, version 2.2.0 is offered again.
 */
const dismissalKey = (storeVersion: string) => `seen${storeVersion}update`;

/**
 * The refusal is read first: a version marked 'true' gives undefined whatever `updateKind` would
 * say.
 */
async function neededUpdate(storeVersion: string): Promise<UpdateKind | undefined> {
  const isDismissed = (await deviceStorage.getItem(dismissalKey(storeVersion))) === 'true';
  return isDismissed ? undefined : updateKind(deviceInfo.appVersion, storeVersion);
}

/** Offers the version that the store holds when it is newer than this one, or insists on it. */
export function UpdateApp() {
  const {colors, isDark, isKelda} = useTheme();
  const {storeVersion} = useGetStoreVersion();
  const [update, setUpdate] = useState<UpdateKind>();
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    // The store version may not have arrived yet. The effect runs again when it changes; without
    // both versions there is nothing to compare.
    if (!storeVersion || !deviceInfo.appVersion) {
      return;
    }
    // When storage can't be read, the error handler only warns, and the pop-up stays hidden.
    neededUpdate(storeVersion).then(
      needed => {
        setUpdate(needed);
        setIsVisible(needed !== undefined);
      },
      error => console.warn('Whether the update was refused is unknown', error),
    );
  }, [storeVersion]);

  const isForced = update === 'forced';
  const dismiss = async () => {
    // `PopUp` gets this function as `onRequestClose` too, so hiding the button isn't enough: a
    // forced update must ignore the request here.
    if (isForced) {
      return;
    }
    try {
      await deviceStorage.setItem(dismissalKey(storeVersion), 'true');
    } catch (error) {
      // The pop-up closes even if the refusal couldn't be stored, so a storage error doesn't trap
      // the user in it.
      console.warn('The refused update will be offered again', error);
    }
    setIsVisible(false);
  };

  return (
    <PopUp visible={isVisible} fullModal={isForced} onRequestClose={dismiss}>
      <Image
        source={require('@/brands/velmar/assets/images/update_app.png')}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text style={[styles.title, {color: colors.textColor}]}>{t('forceUpdate:title')}</Text>
      <Text style={[styles.text, {color: colors.textColor}]}>
        {t(isForced ? 'forceUpdate:descriptionForceUpdate' : 'forceUpdate:descriptionRecommendedUpdate')}
      </Text>
      <VMButton
        accessabilityLabel="UpdateApp/OpenStore"
        buttonStyle={[
          styles.button,
          {backgroundColor: colors.secondaryColor, borderColor: colors.secondaryColor},
        ]}
        buttonTextStyle={[sharedStyles.buttonText, isKelda && !isDark && {color: themeStyles.white}]}
        onPress={() => void openStorePage()}
      >
        {t('forceUpdate:title')}
      </VMButton>
      {!isForced && (
        <VMButton
          accessabilityLabel="UpdateApp/NotNow"
          buttonStyle={[
            styles.button,
            styles.secondButton,
            {backgroundColor: 'transparent', borderColor: colors.secondaryColor},
          ]}
          buttonTextStyle={[sharedStyles.buttonText, {color: colors.textColor}]}
          onPress={() => void dismiss()}
        >
          {t('forceUpdate:button_2')}
        </VMButton>
      )}
    </PopUp>
  );
}

const styles = StyleSheet.create({
  picture: {width: 160, height: 143, alignSelf: 'center', marginTop: MEDIUM_SIZE},
  title: {
    fontFamily: fonts.boldFont,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    marginTop: MEDIUM_SIZE,
  },
  text: {
    fontFamily: fonts.regularFont,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    marginTop: SMALL_SIZE,
    marginBottom: MEDIUM_SIZE,
  },
  button: {height: 48, paddingVertical: 0},
  secondButton: {marginTop: SMALL_SIZE},
});
