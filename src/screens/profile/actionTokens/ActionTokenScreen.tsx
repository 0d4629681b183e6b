import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {LoadingIndicator} from '@/components/LoadingIndicator/LoadingIndicator';
import {Screen} from '@/components/Screen/Screen';
import {useRequest} from '@/features/requests/useRequest';
import {t} from '@/i18n';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import type {ActionOutcome} from './confirmAction';

interface ActionTokenScreenProps {
  title: string;
  confirm: (token: string) => Promise<ActionOutcome>;
}

const withoutToken: ActionOutcome = {
  isDone: false,
  message: t('myAccount:returnProducts:errorMessage'),
};

/** Sends the token of an e-mail's link, once, and tells what became of it. */
export function ActionTokenScreen({title, confirm}: ActionTokenScreenProps) {
  const navigation = useAppNavigation();
  const {token = ''} = useRouteParams<'TokenConfirmationScreen' | 'DeleteConfirmationScreen'>() ?? {};
  const {data, hasFailed, reload} = useRequest(['actionToken', token], () => confirm(token), {
    isEnabled: token !== '',
    freshFor: Infinity,
    isPublic: true,
  });
  const outcome = token ? data : withoutToken;

  const goToTabs = () => {
    navigation.popTo(ScreenRoutes.Tab, undefined);
    return true;
  };

  return (
    <Screen title={title} headerProps={{showSearchIcon: false}} onBack={goToTabs}>
      {outcome ? (
        <View style={styles.outcome} accessibilityLiveRegion="polite">
          {outcome.isDone ? <Icons.Success /> : <Icons.ErrorIcon />}
          <Text variant="title" style={styles.message}>
            {outcome.message}
          </Text>
        </View>
      ) : hasFailed ? (
        <LoadFailure onRetry={() => void reload()} />
      ) : (
        <LoadingIndicator />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  outcome: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: LARGE_SIZE,
    paddingHorizontal: MEDIUM_SIZE,
    paddingBottom: 160,
  },
  message: {textAlign: 'center'},
});
