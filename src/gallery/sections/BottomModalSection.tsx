/*
 * Puts several bottom sheets behind buttons and drives them from one state value that names the
 * open sheet. A button sets the name, each sheet compares it with its own, and closing resets it
 * to undefined, so two unrelated sheets can't be open together. The stacked pair is the exception:
 * two names cover it, and the lower sheet stays visible under both. The chosen sort order is kept
 * apart from the name, so it outlives the sheet it was picked in.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {iconsNames} from '@/brands/iconsNames';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {DeletionSheet} from '@/components/DeletionSheet/DeletionSheet';
import {GeneralInfoPopup} from '@/components/GeneralInfoPopup/GeneralInfoPopup';
import {HtmlSheet} from '@/components/HtmlSheet/HtmlSheet';
import {SortSheetContent} from '@/components/SortSheetContent/SortSheetContent';
import {VMButton} from '@/components/VMButton/VMButton';
import {defaultSortingOptions, type SortingOption} from '@/constants/sorting';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';
import {t} from '@/i18n';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * 'stacked' means the lower sheet alone and 'upper' means both sheets of the pair, while undefined
 * means nothing is open. A new sheet needs a name here, a button that sets it and a test that
 * matches it.
 */
type OpenSheet = 'sort' | 'info' | 'stacked' | 'upper' | 'locked' | 'deletion' | 'html' | undefined;

export function BottomModalSection() {
  const {roles} = useTheme();
  const insets = useSafeAreaInsets();
  // HtmlSheet has no visible flag: it gets its html only while this is 'html' and undefined
  // otherwise, and the paragraph is repeated 30 times to make the content long. The 'locked' sheet
  // is passed swipeable={false}, which is why its content carries a button of its own that calls
  // close.
  const [open, setOpen] = useState<OpenSheet>();
  // Undefined until an option is picked, so the button falls back to 'Sorteaza' and the sort sheet
  // starts without a current selection.
  const [order, setOrder] = useState<SortingOption>();
  // Serves dismissal and the action buttons alike, so confirming in the info or deletion sheet
  // deletes nothing. The upper stacked sheet has a handler of its own that goes back to 'stacked';
  // with close there, the lower sheet would vanish along with it.
  const close = () => setOpen(undefined);
  // Built on each render because the colour follows the current theme, while the StyleSheet holds
  // the fixed part.
  const text = [styles.text, {color: roles.text}];

  return (
    <Section>
      <Example title="BottomModal with SortSheetContent, GeneralInfoPopup; stacked; without swipe to close; DeletionSheet; HtmlSheet">
        <VMButton accessabilityLabel="gallery/openSort" onPress={() => setOpen('sort')}>
          {order?.label ?? 'Sorteaza'}
        </VMButton>
        <VMButton accessabilityLabel="gallery/openInfo" onPress={() => setOpen('info')}>
          Sterge contul
        </VMButton>
        <VMButton accessabilityLabel="gallery/openStacked" onPress={() => setOpen('stacked')}>
          Doua foi
        </VMButton>
        <VMButton accessabilityLabel="gallery/openLocked" onPress={() => setOpen('locked')}>
          Foaie fixa
        </VMButton>
        <VMButton accessabilityLabel="gallery/openDeletion" onPress={() => setOpen('deletion')}>
          Sterge cardul
        </VMButton>
        <VMButton accessabilityLabel="gallery/openHtml" onPress={() => setOpen('html')}>
          Detalii
        </VMButton>

        <BottomModal white visible={open === 'sort'} onClose={close}>
          <SortSheetContent
            title={t('components:sort')}
            options={defaultSortingOptions}
            currentSelection={order}
            onSortChange={option => {
              // Recording the choice doesn't hide the sheet, since visibility depends on the open
              // name alone; that is why close follows.
              setOrder(option);
              close();
            }}
          />
        </BottomModal>
        <BottomModal white visible={open === 'info'} onClose={close}>
          <GeneralInfoPopup
            iconName={iconsNames.warning}
            title="Esti sigur ca vrei sa stergi contul?"
            content="Comenzile, adresele si listele tale nu vor mai putea fi vazute."
            warningMessage="Ai un card cadou cu 150,00 lei, care se pierde odata cu contul."
            primaryBtn="Sterge contul"
            secondaryBtn="Renunta"
            onPressPrimaryBtn={close}
            onPressSecondaryBtn={close}
            insets={insets}
          />
        </BottomModal>
        <BottomModal visible={open === 'stacked' || open === 'upper'} onClose={close}>
          <Text style={text}>Foaia de jos</Text>
          <VMButton accessabilityLabel="gallery/openUpper" onPress={() => setOpen('upper')}>
            Deschide a doua
          </VMButton>
        </BottomModal>
        <BottomModal white visible={open === 'upper'} onClose={() => setOpen('stacked')}>
          <Text style={text}>Foaia de sus</Text>
        </BottomModal>
        <BottomModal swipeable={false} visible={open === 'locked'} onClose={close}>
          <Text style={text}>Se inchide cu butonul</Text>
          <VMButton accessabilityLabel="gallery/closeLocked" onPress={close}>
            Inchide
          </VMButton>
        </BottomModal>
        <DeletionSheet
          isOpen={open === 'deletion'}
          question={t('myAccount:payUCards:deleteMessage')}
          confirmTestID="gallery/delete"
          onCancel={close}
          onConfirm={close}
        />
        <HtmlSheet
          html={open === 'html' ? '<p>Cel mult <b>doua</b> mesaje pe luna.</p>'.repeat(30) : undefined}
          onClose={close}
        />
      </Example>
    </Section>
  );
}

const styles = StyleSheet.create({text: {margin: 20, fontFamily: fonts.boldFont, fontSize: 18}});
