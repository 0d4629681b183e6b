/*
 * Asks the shopper to update the app, as a pop-up that can be put off or, when forced, as a full
 * screen without a way out. The main button opens the store page and leaves the offer visible,
 * since only a refusal calls onDismiss.
 */
import {Image, StyleSheet} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {themeStyles} from '@/theme/palettes';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {openStorePage} from './openStorePage';
import {PopUp} from './PopUp';

type UpdateOfferProps = {
  visible: boolean;
  /** Fills the screen and can't be closed. */
  isForced: boolean;
  /**
   * Called by the second button, the back button and a tap on the backdrop, but not while the
   * update is forced.
   */
  onDismiss: () => void;
};

export function UpdateOffer({visible, isForced, onDismiss}: UpdateOfferProps) {
  // Both flags are needed for the button's text colour, which is overridden only for this edition
  // in the dark theme.
  const {isDark, isKelda} = useTheme();
  // The check is needed although a forced offer has neither backdrop nor second button: PopUp
  // still passes on the close request of the hardware back button, which would otherwise dismiss
  // the offer.
  const refuse = () => {
    if (!isForced) {
      onDismiss();
    }
  };
  return (
    <PopUp visible={visible} fullModal={isForced} onRequestClose={refuse}>
      <Image
        source={require('@/brands/velmar/assets/images/update_app.png')}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text variant="title" style={styles.title}>
        {t('forceUpdate:title')}
      </Text>
      <Text variant="body" style={styles.text}>
        {t(isForced ? 'forceUpdate:descriptionForceUpdate' : 'forceUpdate:descriptionRecommendedUpdate')}
      </Text>
      <VMButton
        accessabilityLabel="UpdateApp/OpenStore"
        look="filled"
        size="medium"
        buttonTextStyle={isKelda && isDark && styles.textOnGrey}
        onPress={() => void openStorePage()}
      >
        {t('forceUpdate:title')}
      </VMButton>
      {!isForced && (
        <VMButton
          accessabilityLabel="UpdateApp/NotNow"
          look="outlined"
          size="medium"
          buttonStyle={styles.secondButton}
          onPress={refuse}
        >
          {t('forceUpdate:button_2')}
        </VMButton>
      )}
    </PopUp>
  );
}

const styles = StyleSheet.create({
  picture: {width: 160, height: 143, alignSelf: 'center', marginTop: MEDIUM_SIZE},
  title: {textAlign: 'center', marginTop: MEDIUM_SIZE},
  text: {textAlign: 'center', marginTop: SMALL_SIZE, marginBottom: MEDIUM_SIZE},
  // In the dark the second edition's buttons are a light grey.
  textOnGrey: {color: themeStyles.darkGray},
  secondButton: {marginTop: SMALL_SIZE},
});
