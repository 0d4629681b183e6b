import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';

import {Screen} from '@/components/Screen/Screen';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {loadingFinish} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';

/** Stands in for a screen that isn't part of the app yet. */
export function PlaceholderScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  // The previous screen may expect this one to hide the app-wide loader.
  useEffect(() => {
    dispatch(loadingFinish());
  }, [dispatch]);

  return (
    <Screen title="In curand">
      <VMEmptyListView
        title="Pagina aceasta nu este inca disponibila in aplicatie."
        buttonChildren={navigation.canGoBack() ? 'Inapoi' : undefined}
        onButtonPress={navigation.goBack}
      />
    </Screen>
  );
}
