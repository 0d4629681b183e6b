/*
 * Puts together the registration screen: title, introduction, advantages, form and a link to the
 * login. One call of `useRegisterForm` here owns the whole form state, and both the surrounding
 * `FormScreen` and the form inside it work on that same state.
 */
import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {FormScreen} from '@/features/session/form/FormScreen';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {RegisterForm} from './RegisterForm';
import {RegisterInfoWrapper} from './RegisterInfoWrapper';
import {useRegisterForm} from './useRegisterForm';

export function RegisterScreen() {
  const navigation = useAppNavigation();
  // The hook's result wraps the react-hook-form object, hence `form.form.control` below. Calling
  // the hook again in a child would create a second, separate form, so the result is passed down
  // whole.
  const form = useRegisterForm();

  return (
    <FormScreen control={form.form.control}>
      <Text variant="headline" accessibilityRole="header" aria-level={1}>
        {t('register:title')}
      </Text>
      <Text variant="body" style={styles.info}>
        {t('register:info')}
      </Text>
      <RegisterInfoWrapper />
      <RegisterForm {...form} />
      <Touchable
        testID="loginHere"
        ignoresDoubleTap
        style={styles.login}
        // Replaces this screen, which signed-in customers don't need.
        onPress={() => navigation.popTo(ScreenRoutes.Login, undefined)}
      >
        <Text variant="body">
          {t('register:haveAccount')}{' '}
          <Text variant="label" tone="primary">
            {t('register:loginHere')}
          </Text>
        </Text>
      </Touchable>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  info: {marginTop: SMALL_SIZE, marginBottom: MEDIUM_SIZE},
  login: {alignSelf: 'center', marginTop: SMALL_SIZE, padding: SMALL_SIZE},
});
