/*
 * Confirms a finished reservation by its number, offers an account to visitors who aren't signed
 * in, and closes to the home tab. useReserve opens it by a reset that keeps only the tabs below,
 * so Back doesn't return to the form or the sign-in.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Icons} from '@/brands/Icons';
import {Screen} from '@/components/Screen/Screen';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {NewAccount} from '@/features/session/NewAccount';
import {t} from '@/i18n';
import {openTab} from '@/navigation/navigate';
import {useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {useIsUserPresent} from '@/state/generalState/GeneralStateProvider';
import {EXTRA_LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** Confirms a reservation. */
export function ReservationSuccess() {
  const {roles} = useTheme();
  const insets = useSafeAreaInsets();
  // The number can be missing in two ways: the route has no params, or the answer to the request
  // held no reservation data. Both leave it undefined, and the screen still renders.
  const {reservation} = useRouteParams<'ReservationSuccess'>() ?? {};
  const isSignedIn = useIsUserPresent();
  // There is no header here, so the content itself keeps clear of the status bar by adding the top
  // inset to its padding.
  return (
    <Screen header={null} background="surface">
      <ScrollView contentContainerStyle={[styles.content, {paddingTop: insets.top + 2 * EXTRA_LARGE_SIZE}]}>
        <Icons.Success />
        <Text variant="title" accessibilityRole="header" style={styles.text}>
          {t('reserveToStore:success:title', {reservationId: reservation?.increment_id})}
        </Text>
        <Text variant="body" style={styles.text}>
          {t('reserveToStore:success:description')}
        </Text>
        {!isSignedIn && <NewAccount style={{backgroundColor: roles.page}} />}
      </ScrollView>
      <VMBottomActionArea
        insets={insets}
        primaryButton={t('misc:close')}
        onPressPrimaryButton={() => openTab(TabRoutes.HomeTab, ScreenRoutes.Home)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: MEDIUM_SIZE, padding: MEDIUM_SIZE},
  text: {textAlign: 'center'},
});
