/*
 * Shows the link for a forgotten password and reports a press to its parent, which owns the sheet.
 * The callback goes through `afterKeyboard` instead of being called directly, so that the keyboard
 * is dealt with before the sheet opens.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {afterKeyboard} from '@/components/sheet/afterKeyboard';
import {Touchable} from '@/components/Touchable/Touchable';
import {LoginScreenIds} from '@/features/session/testIds';
import {t} from '@/i18n';
import {Text} from '@/theme/Text';

interface ForgottenPasswordLinkProps {
  /** Opens a `RecoverPasswordSheet`. */
  onOpen: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The link below a password field. */
export const ForgottenPasswordLink = ({onOpen, style}: ForgottenPasswordLinkProps) => (
  <Touchable
    testID={LoginScreenIds.ForgotPasswordButton}
    style={[styles.link, style]}
    onPress={() => afterKeyboard(onOpen)}
  >
    <Text variant="label" tone="primary">
      {t('basket:login:forgotPassword')}
    </Text>
  </Touchable>
);

/**
 * `flex-end` moves the link to the trailing edge of a column.
 */
const styles = StyleSheet.create({link: {alignSelf: 'flex-end', paddingVertical: 5}});
