import {StyleSheet, View} from 'react-native';

import type {Drawing} from '@/brands/drawing';
import {Icons} from '@/brands/Icons';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {touchArea} from '@/platform/touchArea';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles, toastColors} from '@/theme/palettes';
import {SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import type {CartMessageKind, ShownCartMessage} from './cartMessagesOf';

type Look = {icon?: Drawing; background: string; border: string};

const LOOKS: Record<CartMessageKind, Look> = {
  info: {icon: Icons.InfoIcon, background: toastColors.infoBackground, border: toastColors.infoBorder},
  success: {
    icon: Icons.CheckIcon,
    background: toastColors.successBackground,
    border: toastColors.successBorder,
  },
  error: {
    icon: Icons.ErrorToastIcon,
    background: toastColors.errorBackground,
    border: toastColors.errorBorder,
  },
  warning: {
    icon: Icons.WarnningIcon,
    background: toastColors.waringBackground,
    border: toastColors.warningBorder,
  },
  other: {background: toastColors.infoBackground, border: toastColors.infoBorder},
};

interface ToastCartProps {
  message: ShownCartMessage;
  /** Adds a close button. The message never closes by itself. */
  onRemove?: () => void;
}

/** One of the backend's messages about the cart, a line or a service. */
export function ToastCart({message: {text, kind}, onRemove}: ToastCartProps) {
  const {isDark, roles} = useTheme();
  const {icon: Icon, background, border} = LOOKS[kind];
  const isDarkError = isDark && kind === 'error';
  const color = isDarkError ? roles.text : themeStyles.black;

  return (
    <View
      testID={`CartMessage/${kind}`}
      style={[
        styles.card,
        {
          backgroundColor: isDarkError ? toastColors.errorBackgroundDark : background,
          borderColor: border,
        },
      ]}
    >
      {Icon && <Icon width={20} height={20} />}
      <Text variant="body" style={[styles.text, {color}]}>
        {text}
      </Text>
      {onRemove && (
        <Touchable
          label="Inchide mesajul"
          testID="CartMessage/Close"
          {...touchArea(sharedStyles.hitSlop)}
          onPress={onRemove}
        >
          <VMIconFont name="close" size={14} color={color} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    padding: SMALL_SIZE,
    borderWidth: 1,
    ...leafCorners,
  },
  text: {flex: 1},
});
