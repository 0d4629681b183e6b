/*
 * Renders the fixed texts under the gift card form: a terms paragraph with links inside it, then
 * expandable sections built from a list of names and messages. Headings come from the
 * translations, whereas the terms themselves are written here in Romanian with the edition's brand
 * word put in. The component takes no props and doesn't touch the form.
 */
import {StyleSheet, View} from 'react-native';

import {Expandable} from '@/components/Expandable/Expandable';
import {TextLink} from '@/components/TextLink/TextLink';
import {buildSettings} from '@/config/buildSettings';
import {t} from '@/i18n';
import {brandWord} from '@/i18n/editionWords';
import {openAddress} from '@/platform/links';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getBannerUri} from '@/utils/images';

import {OTHER_INFO} from './otherInfo';

/**
 * Resolved once when the module loads, and used for the link that closes the terms paragraph.
 */
const RULES = getBannerUri('/media/custom/upload/regulament-card-cadou-virtual-velmar.pdf');

/** What a gift card buys, and its terms. */
export function GiftCardInfo() {
  const {colors} = useTheme();
  // A plain function that returns an element, so that a link can stand in the middle of a
  // sentence. The same address goes to the link component and to the press handler, which doesn't
  // wait for the opening to finish.
  const link = (text: string, address: string) => (
    <TextLink
      address={address}
      style={{color: colors.primaryColor}}
      onPress={() => void openAddress(address)}
    >
      {text}
    </TextLink>
  );
  return (
    <View style={styles.column}>
      <Text variant="title" role="heading">
        {t('giftcard:termsTitle')}
      </Text>
      <Text variant="body">
        Cardul cadou virtual {brandWord} este un cadou in valoare de 200 pana la 5.000 de lei, cu care se
        poate cumpara orice produs din magazinul {link(brandWord, buildSettings.BASE_URL)}, cu exceptia
        asigurarilor, a cartelelor preplatite, a ofertelor proprii de calatorie si a produselor vandute si
        livrate de partenerii din {link(brandWord, buildSettings.BASE_URL)} Marketplace.{' '}
        {link('Regulament', RULES)}
      </Text>
      <Text variant="title" role="heading" style={styles.heading}>
        {t('giftcard:gitCardInfo')}
      </Text>
      {OTHER_INFO.map(({name, message}) => (
        <Expandable key={name} title={name} withSeparator withStyleForExpandedTitle={false}>
          <View style={styles.message}>
            {message.map(({title, text}) => (
              <View key={text}>
                {title && <Text variant="label">{title}</Text>}
                <Text variant="body">{text}</Text>
              </View>
            ))}
          </View>
        </Expandable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {gap: SMALL_SIZE, marginTop: MEDIUM_SIZE},
  heading: {marginTop: MEDIUM_SIZE},
  message: {gap: SMALL_SIZE, paddingBottom: SMALL_SIZE},
});
