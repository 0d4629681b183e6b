import {useNavigation} from '@react-navigation/native';
import {StyleSheet} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {requestCache} from '@/features/requests/requestCache';

/** Replaces a screen after an error while rendering it. */
export function ScreenFailure({onRetry}: {onRetry: () => void}) {
  const navigation = useNavigation();

  const retry = () => {
    // Removes the cached responses that no mounted screen uses, because one of them may have caused the error.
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
