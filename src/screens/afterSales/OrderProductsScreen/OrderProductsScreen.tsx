/*
 * Loads the returnable invoices of one order and shows them grouped by suborder. `SuborderCard`
 * and `InvoiceCard` report a chosen product back up, where it is kept in `chosen` with its
 * invoice. While `chosen` is set, the return sheet is mounted for that pair; closing the sheet
 * clears it. After sending, the app moves on to the list of returns.
 */
import {useState} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {useRequest} from '@/features/requests/useRequest';
import {ReturnRequestSheet} from '@/features/returns/ReturnRequestForm/ReturnRequestSheet';
import {failureMessage} from '@/gateway/failureMessage';
import {t} from '@/i18n';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import {neededBankDetails} from './neededBankDetails';
import {
  type FormattedInvoice,
  type FormattedItem,
  loadOrderReturns,
  orderReturnsKey,
  toEligibleItem,
} from './returnInvoices';
import {SkeletonReturnProductsDetails} from './SkeletonReturnProductsDetails';
import {SuborderCard} from './SuborderCard';

/**
 * What can be returned of one order, seller by seller. Nothing in the app opens it: `ReturnProductsScreen` lists what
 * can be returned of all orders.
 */
export function OrderProductsScreen() {
  const {bottom} = useSafeAreaInsets();
  const navigation = useAppNavigation();
  // The id and source default to '' because the key and the loader need strings. The increment id
  // has no default; it is only shown as the subtitle and checked before loading.
  const {orderId = '', orderIncrementId, source = ''} = useRouteParams<'OrderProductsScreen'>() ?? {};
  // Item and invoice are kept together, since the sheet's item is built from both and the bank
  // details depend on the invoice's payment method.
  const [chosen, setChosen] = useState<{item: FormattedItem; invoice: FormattedInvoice}>();
  // Nothing is requested until both the source and the increment id are there; an empty string
  // counts as missing.
  const {data, error, isLoading, hasFailed, reload} = useRequest(
    orderReturnsKey(orderId, source),
    () => loadOrderReturns(orderId, source),
    {isEnabled: Boolean(source && orderIncrementId)},
  );

  // With no invoice in the whole order the list gets no suborders and shows the empty view. If
  // there is at least one, all suborders appear: with two sellers and an invoice only for the
  // first, the second still gets a card, with its own notice. Invoices are matched to suborders by
  // `increment_id`.
  return (
    <Screen
      title={isLoading ? t('myAccount:returnProducts:title') : 'Produse comanda'}
      testID="OrderProducts"
      headerProps={{showSearchIcon: false, subtitle: isLoading ? undefined : orderIncrementId}}
    >
      {isLoading && <SkeletonReturnProductsDetails />}
      {hasFailed && (
        <LoadFailure
          message={failureMessage(error) || t('myAccount:returnProducts:errorMessage')}
          onRetry={() => void reload()}
        />
      )}
      {data && (
        <FlatList
          data={data.invoices.length > 0 ? data.suborders : []}
          keyExtractor={({id}) => String(id)}
          contentContainerStyle={[styles.list, {paddingBottom: bottom + MEDIUM_SIZE}]}
          ListEmptyComponent={<VMEmptyListView title={t('myAccount:returnProducts:emptyInvoices')} />}
          renderItem={({item: {increment_id, seller_name}}) => (
            <SuborderCard
              seller_name={seller_name}
              increment_id={increment_id}
              invoices={data.invoices.filter(invoice => invoice.increment_id === increment_id)}
              onSelectProduct={(item, invoice) => setChosen({item, invoice})}
            />
          )}
        />
      )}
      {chosen && (
        <ReturnRequestSheet
          item={toEligibleItem(chosen.item, chosen.invoice)}
          bankDetails={neededBankDetails(source, chosen.invoice.payment_method)}
          onClosed={() => setChosen(undefined)}
          onSent={() => {
            // Sending may finish after the customer has left; without this check they would be
            // pulled away from another screen.
            if (navigation.isFocused()) {
              navigation.navigate(ScreenRoutes.ReturnProductsScreen, undefined);
            }
          }}
        />
      )}
    </Screen>
  );
}

/**
 * `flexGrow` lets the content fill the screen when the list is short or empty.
 */
const styles = StyleSheet.create({list: {flexGrow: 1, gap: MEDIUM_SIZE, padding: DEFAULT_SIZE}});
