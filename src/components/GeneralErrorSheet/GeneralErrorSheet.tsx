/*
 * Shows a message with a picture for its type and one or two buttons. Plain text is rendered
 * directly, while a URL or a text with known tags goes to an HTML component that is loaded on
 * demand. Pressed links open either in `InAppPage` or through `openAddress`. The close button
 * dismisses the popup and then informs the parent, whereas the custom button only runs its action.
 */
import {lazy, type RefObject, Suspense, useState} from 'react';
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Icons} from '@/brands/Icons';
import type {HtmlContentProps} from '@/components/HtmlContent/HtmlContent';
import type {SheetHandle} from '@/components/sheet/Sheet';
import {usePopupActions} from '@/components/sheet/usePopupActions';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {openAddress} from '@/platform/links';
import {fonts} from '@/theme/fonts';
import {activeOpacity, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {textVariants} from '@/theme/textVariants';
import {useTheme} from '@/theme/useTheme';
import {isShopAddress, isUrl} from '@/utils/webAddresses';

import {InAppPage} from './InAppPage';

/** The shop's form for reporting wrong data. It opens inside the app, where it needs no sign-in. */
const DATA_UPDATE_PAGE = 'suport-clienti/eroare-actualizare-date';
/**
 * Only these tags count as markup: "<br/>" matches, but "<big>" and "a < b" don't and are shown as
 * they are. It must not get the `g` flag, with which `test` remembers its last position and can
 * miss a match in the next call.
 */
const HAS_MARKUP = /<\/?(?:a|b|br|p|strong)\b[^>]*>/i;

/** Shown until the HTML parser is loaded, and when it can't be loaded. */
const WithoutMarkup = ({html, textStyle}: HtmlContentProps) => (
  <Text style={textStyle}>{html?.replace(/<[^>]*>/g, ' ')}</Text>
);

/** The HTML parser is large, and few messages need it. */
const HtmlContent = lazy(() =>
  import('@/components/HtmlContent/HtmlContent').then(
    module => ({default: module.HtmlContent}),
    () => ({default: WithoutMarkup}),
  ),
);

/**
 * The keys are the values of `type` that have a picture.
 */
const pictures = {
  error: Icons.ErrorIcon,
  success: Icons.Success,
  info: Icons.EmptyList,
  confirm: Icons.DeleteAccount,
};

interface GeneralErrorSheetProps {
  message: string;
  sheetRef?: RefObject<SheetHandle | null> | null;
  /** "error", "success", "info" or "confirm"; "error" when empty. */
  type?: string | null;
  /** Called when the close or cancel button is pressed. */
  onClose?: (() => void) | null;
  /** Text of a second button. It needs `customAction` too. */
  customButton?: string | null;
  /**
   * Called as it is, without dismissing the popup or calling `onClose`, so the action must do that
   * itself where it is wanted.
   */
  customAction?: (() => void) | null;
  /**
   * Applied last, so it can override the padding and the background.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** Content of the sheet that shows a message. */
export function GeneralErrorSheet({
  message,
  sheetRef,
  type,
  onClose,
  customButton,
  customAction,
  containerStyle,
}: GeneralErrorSheetProps) {
  const {colors, roles} = useTheme();
  const [, dismiss] = usePopupActions(sheetRef);
  // The address open in `InAppPage`; an empty text means that no page is shown.
  const [pageAddress, setPageAddress] = useState('');

  // With `||` an empty text becomes "error" too, which `??` would let through.
  const kind = type || 'error';
  // A type without a picture shows none. `Object.hasOwn` ignores inherited names, so a type like
  // "toString" doesn't yield a function to render.
  const Picture = Object.hasOwn(pictures, kind) ? pictures[kind as keyof typeof pictures] : undefined;
  // The theme's color comes last and so overrides a color from the text variant.
  const textStyle = [textVariants.title, styles.text, {color: roles.text}];

  const onPressLink = (address: string) => {
    // Both conditions are needed: a page of another site whose address contains the same path goes
    // to `openAddress`. The path may stand anywhere in the address, so a language prefix or a
    // query doesn't matter.
    if (isShopAddress(address) && address.includes(DATA_UPDATE_PAGE)) {
      setPageAddress(address);
    } else {
      openAddress(address);
    }
  };

  // Used by the close button in both layouts. The popup is dismissed first, so an `onClose` that
  // opens another one does so after that request.
  const close = () => {
    dismiss();
    onClose?.();
  };

  return (
    <View style={[styles.container, {backgroundColor: roles.page}, containerStyle]}>
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.scrolled}>
        {Picture && <Picture />}
        {/* The heading names the sheet, too. */}
        <View style={styles.message}>
          {typeof message === 'string' &&
            (isUrl(message) || HAS_MARKUP.test(message) ? (
              <View role="heading">
                <Suspense fallback={<WithoutMarkup html={message} textStyle={textStyle} />}>
                  <HtmlContent
                    isMessage
                    html={message}
                    onPressLink={onPressLink}
                    textStyle={textStyle}
                    linkStyle={[styles.link, {color: colors.primaryColor}]}
                  />
                </Suspense>
              </View>
            ) : (
              <Text accessibilityRole="header" style={textStyle}>
                {message}
              </Text>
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
              size="medium"
            >
              {t(type === 'confirm' ? 'misc:cancel' : 'misc:close')}
            </VMButton>
            <VMButton
              width="47%"
              activeOpacity={activeOpacity}
              accessabilityLabel="messageAction"
              onPress={customAction}
              look="filled"
              size="medium"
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
            size="medium"
          >
            {t('misc:close')}
          </VMButton>
        )}
      </View>
    </View>
  );
}

/**
 * Two buttons of 47% each leave 6% of the row between them through `space-between`.
 */
const styles = StyleSheet.create({
  container: {flexShrink: 1, alignItems: 'center', paddingTop: 60, paddingHorizontal: MEDIUM_SIZE},
  // A long text scrolls, and the buttons stay visible.
  scroll: {width: '100%'},
  scrolled: {alignItems: 'center'},
  message: {width: '70%', marginTop: MEDIUM_SIZE, marginBottom: 40},
  text: {textAlign: 'center'},
  link: {fontFamily: fonts.mediumBoldFont, textDecorationLine: 'none'},
  buttons: {width: '100%', flexDirection: 'row', justifyContent: 'space-between', paddingBottom: MEDIUM_SIZE},
});
