/*
 * Lists the notifications as cards that can be pulled to refresh. When there is nothing to list,
 * the state of the request picks what stands in their place: placeholders, a retry or the empty
 * view with its way back to the shop. The pull and the retry call the same `reload`.
 */
import {FlatList, StyleSheet} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {PullToRefresh} from '@/components/PullToRefresh/PullToRefresh';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {openTab} from '@/navigation/navigate';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {NotificationCard} from './NotificationCard';
import {useNotifications} from './useNotifications';

/** The last messages that the shop sent to all devices. */
export function NotificationsScreen() {
  const tabBarInset = useTabBarInset();
  const {notifications, isLoading, hasFailed, isReloading, reload} = useNotifications();

  // Loading is checked before failure, and the empty view comes last, so that "no notifications"
  // is said only when the request neither runs nor has failed.
  return (
    <Screen title="Notificari" headerProps={{showSearchIcon: false}}>
      <FlatList
        data={notifications}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => <NotificationCard notification={item} />}
        contentContainerStyle={[styles.list, {paddingBottom: tabBarInset + DEFAULT_SIZE}]}
        refreshControl={<PullToRefresh refreshing={isReloading} onRefresh={() => void reload()} />}
        ListEmptyComponent={
          isLoading ? (
            <SkeletonContent isLoading layout={PLACEHOLDERS} containerStyle={styles.placeholders} />
          ) : hasFailed ? (
            <LoadFailure onRetry={() => void reload()} />
          ) : (
            <VMEmptyListView
              title="Nu exista notificari"
              buttonChildren="Inapoi la cumparaturi"
              onButtonPress={() => openTab(TabRoutes.HomeTab, ScreenRoutes.Home)}
            />
          )
        }
      />
    </Screen>
  );
}

/**
 * Built once for all renders. It can stand below the component, because it is read only when the
 * screen renders, after the module has run.
 */
const PLACEHOLDERS = Array.from({length: 10}, () => ({height: 160}));

const styles = StyleSheet.create({
  list: {flexGrow: 1, gap: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  placeholders: {gap: DEFAULT_SIZE},
});
