import {StyleSheet} from 'react-native';

import {afterKeyboard} from '@/components/sheet/afterKeyboard';
import {Touchable} from '@/components/Touchable/Touchable';
import {LoginScreenIds} from '@/features/session/testIds';
import {t} from '@/i18n';
import {Text} from '@/theme/Text';

/** The link below a password field. `onOpen` opens a `RecoverPasswordSheet`. */
export const ForgottenPasswordLink = ({onOpen}: {onOpen: () => void}) => (
  <Touchable
    testID={LoginScreenIds.ForgotPasswordButton}
    style={styles.link}
    onPress={() => afterKeyboard(onOpen)}
  >
    <Text variant="label" tone="primary">
      {t('basket:login:forgotPassword')}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({link: {alignSelf: 'flex-end', paddingVertical: 5}});
