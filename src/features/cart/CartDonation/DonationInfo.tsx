import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native';

import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import type {DonationInfo as DonationTexts} from '@/state/cart/types';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {addDomainLink} from '@/utils/html';

const DESCRIPTION = 'donatie_checkout_info_new';

interface DonationInfoProps {
  donationInfo: DonationTexts;
  onClose: () => void;
}

/** What the foundation does with donations, in a sheet. */
export function DonationInfo({donationInfo, onClose}: DonationInfoProps) {
  const {height: windowHeight} = useWindowDimensions();
  const description = donationInfo.blocks.find(({identifier}) => identifier === DESCRIPTION)?.content;
  return (
    <>
      <ScrollView style={{maxHeight: windowHeight - 300}} contentContainerStyle={styles.text}>
        <HtmlContent html={addDomainLink(description)} textStyle={styles.base} />
      </ScrollView>
      <VMButton
        look="filled"
        size="medium"
        accessabilityLabel="Donation/CloseInfo"
        buttonStyle={styles.button}
        onPress={onClose}
      >
        {t('basket:donation:popup:close')}
      </VMButton>
    </>
  );
}

const styles = StyleSheet.create({
  text: {padding: MEDIUM_SIZE},
  base: {fontFamily: fonts.mediumBoldFont, fontSize: 16, lineHeight: 22},
  button: {margin: DEFAULT_SIZE, alignSelf: 'center', width: '92%'},
});
