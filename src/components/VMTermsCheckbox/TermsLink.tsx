/*
 * Renders the translated name of the terms as bold link text that navigates to their screen.
 */
import {StyleSheet} from 'react-native';

import {TextLink} from '@/components/TextLink/TextLink';
import {t} from '@/i18n';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {fonts} from '@/theme/fonts';
import {useTheme} from '@/theme/useTheme';

/** Opens the terms and conditions from the middle of a text. */
export function TermsLink({color, testID}: {color?: string; testID: string}) {
  // Needed for the fallback: without a `color`, the link takes the theme's primary colour; a given
  // one replaces it.
  const {colors} = useTheme();
  return (
    <TextLink
      testID={testID}
      onPress={() => navigateTo(ScreenRoutes.TermsAndConditions)}
      style={[styles.link, {color: color ?? colors.primaryColor}]}
    >
      {t('register:termsAndConditions')}
    </TextLink>
  );
}

const styles = StyleSheet.create({link: {fontFamily: fonts.boldFont}});
