import {type RefObject, useState} from 'react';
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Icons} from '@/brands/Icons';
import {usePopupActions} from '@/components/hooks/usePopupActions';
import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import type {SheetHandle} from '@/components/sheet/Sheet';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {openAddress} from '@/platform/links';
import {fonts} from '@/theme/fonts';
import {activeOpacity, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {isShopAddress, isUrl} from '@/utils/webAddresses';

import {InAppPage} from './InAppPage';

/** Here customers report wrong data; the page needs no sign-in when the app opens it. */
const DATA_UPDATE_PAGE = 'suport-clienti/eroare-actualizare-date';
const HOLDS_MARKUP = /<\/?(?:a|b|br|p|strong)\b[^>]*>/i;

const pictures = {
  error: Icons.ErrorIcon,
  success: Icons.Success,
  info: Icons.EmptyList,
  confirm: Icons.DeleteAccount,
};

interface GeneralErrorSheetProps {
  message: string;
  sheetRef?: RefObject<SheetHandle | null> | null;
  /** "error" when empty; any other word than the four shows no picture. */
  type?: string | null;
  /** Called after the close or cancel button has closed the sheet. */
  onClose?: (() => void) | null;
  /** Label of a second button, which needs its action as well. */
  customButton?: string | null;
  customAction?: (() => void) | null;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What a message looks like inside its sheet. */
export function GeneralErrorSheet({
  message,
  sheetRef,
  type,
  onClose,
  customButton,
  customAction,
  containerStyle,
}: GeneralErrorSheetProps) {
  const {colors} = useTheme();
  const [, dismiss] = usePopupActions(sheetRef);
  const [pageAddress, setPageAddress] = useState('');

  const kind = type || 'error';
  const Picture = Object.hasOwn(pictures, kind) ? pictures[kind as keyof typeof pictures] : undefined;
  const textStyle = [styles.text, {color: colors.textColor}];

  const onPressLink = (address: string) => {
    if (isShopAddress(address) && address.includes(DATA_UPDATE_PAGE)) {
      setPageAddress(address);
    } else {
      openAddress(address);
    }
  };

  const close = () => {
    dismiss();
    onClose?.();
  };

  return (
    <View style={[styles.container, {backgroundColor: colors.bgColor}, containerStyle]}>
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.scrolled}>
        {Picture && <Picture />}
        <View style={styles.message}>
          {typeof message === 'string' &&
            (isUrl(message) || HOLDS_MARKUP.test(message) ? (
              <HtmlContent
                isMessage
                html={message}
                onPressLink={onPressLink}
                textStyle={textStyle}
                linkStyle={[styles.link, {color: colors.primaryColor}]}
              />
            ) : (
              <Text style={textStyle}>{message}</Text>
            ))}
        </View>
      </ScrollView>
      {pageAddress !== '' && <InAppPage address={pageAddress} onClose={() => setPageAddress('')} />}
      <View style={styles.buttons}>
        {customButton && customAction ? (
          <>
            <VMButton
              width="47%"
              activeOpacity={activeOpacity}
              accessabilityLabel="closeMessage"
              onPress={close}
              look="outlined"
              buttonStyle={styles.button}
              buttonTextStyle={styles.label}
            >
              {t(type === 'confirm' ? 'misc:cancel' : 'misc:close')}
            </VMButton>
            <VMButton
              width="47%"
              activeOpacity={activeOpacity}
              accessabilityLabel="messageAction"
              onPress={customAction}
              look="filled"
              buttonStyle={styles.button}
              buttonTextStyle={styles.label}
            >
              {customButton}
            </VMButton>
          </>
        ) : (
          <VMButton
            activeOpacity={activeOpacity}
            accessabilityLabel="closeMessage"
            onPress={close}
            look="filled"
            buttonStyle={styles.button}
            buttonTextStyle={styles.label}
          >
            {t('misc:close')}
          </VMButton>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {flexShrink: 1, alignItems: 'center', paddingTop: 60, paddingHorizontal: MEDIUM_SIZE},
  // A long text scrolls and leaves the buttons in sight.
  scroll: {width: '100%'},
  scrolled: {alignItems: 'center'},
  message: {width: '70%', marginTop: MEDIUM_SIZE, marginBottom: 40},
  text: {fontFamily: fonts.boldFont, fontSize: 18, lineHeight: 24, textAlign: 'center'},
  link: {fontFamily: fonts.mediumBoldFont, textDecorationLine: 'none'},
  buttons: {width: '100%', flexDirection: 'row', justifyContent: 'space-between', paddingBottom: MEDIUM_SIZE},
  button: {minHeight: 48, paddingVertical: 8, paddingHorizontal: 10},
  label: {lineHeight: 18},
});
