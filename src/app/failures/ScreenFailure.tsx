import {useNavigation} from '@react-navigation/native';
import {StyleSheet} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {requestCache} from '@/features/requests/requestCache';

/** In place of a screen that couldn't be drawn. */
export function ScreenFailure({onRetry}: {onRetry: () => void}) {
  const navigation = useNavigation();

  const retry = () => {
    // Whatever the screen stumbled over is asked for anew. Other screens keep what they show.
    requestCache.removeQueries({type: 'inactive'});
    onRetry();
  };

  return (
    <Screen header={navigation.canGoBack() ? undefined : null} headerProps={{showSearchIcon: false}}>
      <LoadFailure style={styles.notice} onRetry={retry} />
    </Screen>
  );
}

const styles = StyleSheet.create({notice: {flex: 1, justifyContent: 'center'}});
