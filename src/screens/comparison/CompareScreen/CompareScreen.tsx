import {useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {LoadingIndicator} from '@/components/LoadingIndicator/LoadingIndicator';
import {Screen} from '@/components/Screen/Screen';
import {useBackToTabs} from '@/features/session/useBackToTabs';
import {t} from '@/i18n';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {getLoadingState} from '@/state/selectors';

import {CompareFailure} from './CompareFailure';
import type {Compared} from './comparison';
import {ComparisonTable} from './ComparisonTable';
import {useComparison} from './useComparison';
import {useInternet} from './useInternet';

const HEADER_HEIGHT = 50;

/** The key remounts the comparison when the screen gets other products. */
export function CompareScreen() {
  const {productSKU, skus} = (useRouteParams<'CompareScreen'>() ?? {}) as {
    productSKU?: string;
    skus?: string[];
  };
  const compared = productSKU === undefined ? {skus: skus ?? []} : {productSKU};
  return <Comparison key={JSON.stringify(compared)} compared={compared} />;
}

/** Products side by side. The table can be turned, so that more of them fit. */
function Comparison({compared}: {compared: Compared}) {
  const navigation = useAppNavigation();
  const openTabs = useBackToTabs();
  const {width, height: windowHeight} = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const goBack = () => {
    if (!openTabs()) {
      navigation.goBack();
    }
  };
  const {products, isLoading, hasFailed, canRetry, reload, deleteSku} = useComparison(compared, goBack);
  const {isConnected} = useInternet();
  const isCoveredByLoader = useSelector(getLoadingState);

  const [isTurned, setIsTurned] = useState(false);
  if (isTurned && (isConnected === false || hasFailed)) {
    setIsTurned(false);
  }

  const height = windowHeight - HEADER_HEIGHT - insets.top - insets.bottom;
  const area = isTurned
    ? // Turned around its middle, which stays in the middle of the screen.
      {width: height, height: width, left: (width - height) / 2, top: (height - width) / 2}
    : {width, height, left: 0, top: 0};

  const renderContent = () => {
    if (hasFailed) {
      return canRetry ? (
        <LoadFailure onRetry={reload} />
      ) : (
        <CompareFailure isOwnList={deleteSku !== undefined} onBack={goBack} />
      );
    }
    if (isLoading || !products) {
      return isCoveredByLoader ? null : <LoadingIndicator />;
    }
    return (
      <View style={[styles.area, area, isTurned && styles.turned]}>
        <ComparisonTable headerData={products} height={area.height} deleteSku={deleteSku} />
      </View>
    );
  };

  return (
    <Screen
      title={t('products:compareTitle')}
      headerProps={{
        showSearchIcon: false,
        showRotateIcon: true,
        onRotatePress: () => setIsTurned(!isTurned),
      }}
      onBack={openTabs}
    >
      <View style={styles.content}>{renderContent()}</View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1, justifyContent: 'center', overflow: 'hidden'},
  area: {position: 'absolute'},
  turned: {transform: [{rotate: '90deg'}]},
});
