import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {followLink} from '@/components/HtmlContent/followLink';
import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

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
      <View style={styles.content}>
        <ScrollView style={styles.text}>
          <HtmlContent html={lastHtml} onPressLink={openLink} />
        </ScrollView>
        <VMButton look="filled" size="medium" onPress={onClose}>
          {t('misc:close')}
        </VMButton>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  // A long text scrolls, and the button stays visible.
  content: {flexShrink: 1, gap: DEFAULT_SIZE, padding: DEFAULT_SIZE, paddingTop: SMALL_SIZE},
  text: {flexGrow: 0, flexShrink: 1},
});
