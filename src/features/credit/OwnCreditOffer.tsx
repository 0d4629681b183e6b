import {ImageBackground} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {iconsNames} from '@/brands/iconsNames';
import {RadioMark} from '@/components/form/RadioMark';
import {t} from '@/i18n';
import {getCartInfoState, getGlobalConfig} from '@/state/selectors';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {ownOfferTitle} from './creditTexts';

const MONTHS = 12;

interface OwnCreditOfferProps {
  isChecked: boolean;
  isUnavailable: boolean;
}

/** Header of the credit's card for customers with a promotion: the monthly instalment for the cart. */
export function OwnCreditOffer({isChecked, isUnavailable}: OwnCreditOfferProps) {
  const settings = useSelector(getGlobalConfig);
  const total = useSelector(getCartInfoState).cart?.total ?? 0;
  return (
    <ImageBackground
      accessibilityLabel=""
      source={iconsNames.fintaraBanner}
      contentFit="cover"
      style={styles.banner}
    >
      <RadioMark isChecked={isChecked} color={themeStyles.white} />
      <View style={styles.texts}>
        <Text variant="label" style={[styles.text, styles.bold]}>
          {ownOfferTitle(settings)}
        </Text>
        <Text variant="caption" style={styles.text}>
          Total: <Text style={styles.bold}>{total} Lei</Text>, rata lunara:{' '}
          <Text style={styles.bold}>{Math.round(total / MONTHS)} Lei, </Text>
          dobanda: <Text style={styles.bold}>0 Lei</Text>.
        </Text>
        {isUnavailable && (
          <Text variant="caption" style={styles.text}>
            {t('basket:checkout:unavailable')}
          </Text>
        )}
      </View>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    overflow: 'hidden',
    padding: DEFAULT_SIZE,
    // The background picture's colour, so that the white text is readable while the picture loads.
    backgroundColor: '#123C7A',
    ...leafCorners,
  },
  texts: {flex: 1, gap: 4},
  text: {color: themeStyles.white},
  bold: {fontFamily: fonts.boldFont},
});
