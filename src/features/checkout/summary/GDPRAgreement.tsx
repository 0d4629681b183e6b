import {StyleSheet} from 'react-native';

import {TextLink} from '@/components/TextLink/TextLink';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** What the shopper accepts by ordering. */
export function GDPRAgreement() {
  const {colors} = useTheme();
  const navigation = useAppNavigation();
  return (
    <Text variant="body" style={styles.text}>
      {t('basket:checkout:gdprInfo')}{' '}
      <TextLink
        testID="Summary/Terms"
        style={[styles.link, {color: colors.primaryColor}]}
        onPress={() => navigation.navigate(ScreenRoutes.TermsAndConditions)}
      >
        {t('register:termsAndConditions')}
      </TextLink>{' '}
      {t('register:appUsing')}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {marginHorizontal: DEFAULT_SIZE, lineHeight: 22},
  link: {fontFamily: fonts.boldFont},
});
