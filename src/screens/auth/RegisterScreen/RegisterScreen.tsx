import {useRef} from 'react';
import {type ScrollView, StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {FormScreen} from '@/features/session/form/FormScreen';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import type {TextInput} from '@/theme/TextInput';

import {RegisterForm} from './RegisterForm';
import {RegisterInfoWrapper} from './RegisterInfoWrapper';

const ROOM_ABOVE_KEYBOARD = 80;
/** Space in pixels above a field that is scrolled to, for its label. */
const ROOM_ABOVE_FIELD = 60;

export function RegisterScreen() {
  const navigation = useAppNavigation();
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);

  const showField = (field: TextInput) => {
    if (content.current) {
      field.measureLayout(content.current, (_x, y) =>
        scrollView.current?.scrollTo({y: Math.max(0, y - ROOM_ABOVE_FIELD), animated: true}),
      );
    }
    field.focus();
  };

  return (
    <FormScreen
      innerRef={view => {
        scrollView.current = view;
      }}
      extraScrollHeight={ROOM_ABOVE_KEYBOARD}
    >
      <View ref={content} collapsable={false}>
        <Text variant="headline" accessibilityRole="header">
          {t('register:title')}
        </Text>
        <Text variant="body" style={styles.info}>
          {t('register:info')}
        </Text>
        <RegisterInfoWrapper />
        <RegisterForm onRefusedField={showField} />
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
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  info: {marginTop: SMALL_SIZE, marginBottom: MEDIUM_SIZE},
  login: {alignSelf: 'center', marginTop: SMALL_SIZE, padding: SMALL_SIZE},
});
