import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {followLink} from '@/components/HtmlContent/followLink';
import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {t} from '@/i18n';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';

interface HtmlSheetProps {
  /** The sheet is open while there is a text. */
  html: string | undefined;
  onClose: () => void;
}

/** Explains something in a sheet, with a text of the backend. A link in it opens its page in place of the sheet. */
export function HtmlSheet({html, onClose}: HtmlSheetProps) {
  // The text stays while the sheet moves down.
  const [lastHtml, setLastHtml] = useState(html);
  if (html !== undefined && html !== lastHtml) {
    setLastHtml(html);
  }
  const openLink = (address: string) => {
    onClose();
    followLink(address);
  };

  return (
    <BottomModal white visible={html !== undefined} onClose={onClose}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.text}>
        <HtmlContent html={lastHtml} onPressLink={openLink} />
      </ScrollView>
      <VMBottomActionArea isFlat primaryButton={t('misc:close')} onPressPrimaryButton={onClose} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  scroll: {flexGrow: 0, flexShrink: 1},
  text: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: SMALL_SIZE},
});
