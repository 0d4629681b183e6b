/*
 * Turns the reason of a failed load into one of two views. A product that doesn't exist gets a
 * message and a way out, since trying again wouldn't help, and anything else gets the general
 * failure view with a retry.
 */
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {openTab} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {TabRoutes} from '@/navigation/routes';
import type {ProductFailure as Failure} from '@/state/product/types';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface ProductFailureProps {
  /**
   * Undefined is treated like a failure without a known reason: a retry and no message of our own.
   */
  failure: Failure | undefined;
  onRetry: () => void;
}

/** Shown if the product doesn't exist or couldn't be loaded. */
export function ProductFailure({failure, onRetry}: ProductFailureProps) {
  const navigation = useAppNavigation();
  if (failure !== 'notFound') {
    const message = failure === 'noAnswer' ? t('noInternetConnection:title') : undefined;
    return <LoadFailure message={message} onRetry={onRetry} />;
  }
  // Without an earlier page in the history, goBack would have nowhere to go, so the products tab
  // is opened instead.
  const leave = () => (navigation.canGoBack() ? navigation.goBack() : openTab(TabRoutes.ProductsTab));
  return (
    <View style={styles.column}>
      <Icons.ErrorIcon />
      <Text variant="lead" style={styles.message}>
        {t('product:notFound')}
      </Text>
      <VMButton width="60%" look="filled" accessabilityLabel="Product/Leave" onPress={leave}>
        {t('product:compareErrorBack')}
      </VMButton>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: MEDIUM_SIZE, padding: 40},
  message: {textAlign: 'center'},
});
