import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMButton} from '@/components/VMButton/VMButton';
import {paymentsCode} from '@/constants/payments';
import {createPayInStoreConsultant} from '@/features/checkout/payment/paymentMethodData';
import {SelectStoreSheet} from '@/features/stores/SelectStore/SelectStoreSheet';
import type {Id} from '@/models/common';
import type {PaymentMethodData} from '@/models/payments';
import type {Store} from '@/models/stores';
import {updatePaymentType} from '@/state/cartSelection/actions';
import {getAuthInfoState, getCartSelection, getStoresInfoState, getStoresState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import type {PaymentBodyProps} from './CartPaymentMethod';
import {InstalmentsSheet, type StoreInstalments} from './InstalmentsSheet';

type Desk = {payinstore_location?: Id; enable_installments?: boolean; social_number?: string};

/** What was selected on an earlier visit of the step. */
const deskIn = (choice: PaymentMethodData | null): Desk =>
  choice?.payment_code === paymentsCode.pay_in_store ? {...choice.form_data} : {};

/** Selects the store's desk where a consultant's client pays, and instalments. */
export function PayInStoreConsultant({method, onHandleValidData}: PaymentBodyProps) {
  const dispatch = useAppDispatch();
  const stores = useSelector(getStoresInfoState);
  const areStoresKnown = useSelector(getStoresState).stores !== null;
  const ownStoreId = useSelector(getAuthInfoState)?.customer.store_id;
  const {selectedPaymentMethod} = useSelector(getCartSelection);
  const [kept] = useState(() => deskIn(selectedPaymentMethod));
  const [chosenStore, setChosenStore] = useState<Store>();
  const storeWith = (erpId: Id | null | undefined) =>
    stores.find(({erp_id}) => String(erp_id) === String(erpId));
  const store = chosenStore ?? storeWith(kept.payinstore_location) ?? storeWith(ownStoreId);
  const [instalments, setInstalments] = useState<StoreInstalments>({
    isOn: kept.enable_installments ?? false,
    socialNumber: kept.social_number ?? '',
  });
  const [openSheet, setOpenSheet] = useState<'store' | 'instalments'>();
  const allowsInstalments = Boolean(method.options?.enable_installments);

  const keep = (location: Store | undefined, {isOn, socialNumber}: StoreInstalments) =>
    dispatch(updatePaymentType(createPayInStoreConsultant(location?.erp_id ?? 0, isOn, socialNumber)));

  const chooseStore = (chosen: Store) => {
    setChosenStore(chosen);
    onHandleValidData(true);
    keep(chosen, {...instalments, isOn: allowsInstalments});
  };

  const beginWithOwnStore = useEffectEvent(() => {
    onHandleValidData(store !== undefined);
    if (store) {
      keep(store, instalments);
    }
  });
  useEffect(() => {
    if (areStoresKnown && ownStoreId) {
      beginWithOwnStore();
    }
  }, [areStoresKnown, ownStoreId]);

  return (
    <View style={styles.body}>
      <View style={styles.line}>
        <Text variant="body">Magazin:</Text>
        {store && (
          <Touchable
            label={`${store.name}. Schimba magazinul`}
            testID="PayInStore/Store"
            style={styles.value}
            onPress={() => setOpenSheet('store')}
          >
            <Text variant="label" tone="primary">
              {store.name}
            </Text>
          </Touchable>
        )}
      </View>
      {!store && (
        <VMButton
          look="outlined"
          size="medium"
          accessabilityLabel="PayInStore/ChooseStore"
          onPress={() => setOpenSheet('store')}
        >
          Alege magazin
        </VMButton>
      )}
      {allowsInstalments && (
        <>
          <View style={styles.line}>
            <Text variant="body">Plata in rate:</Text>
            <Text variant="label">{instalments.isOn ? 'Da' : 'Nu'}</Text>
          </View>
          {instalments.socialNumber !== '' && (
            <Text variant="body">{`CNP: ${instalments.socialNumber}`}</Text>
          )}
          <VMButton
            look="outlined"
            size="medium"
            accessabilityLabel="PayInStore/ChangeInstalments"
            onPress={() => setOpenSheet('instalments')}
          >
            Modifica
          </VMButton>
        </>
      )}
      <SelectStoreSheet
        isOpen={openSheet === 'store'}
        onClose={() => setOpenSheet(undefined)}
        stores={stores}
        selectedStore={store}
        onSelect={chooseStore}
      />
      <InstalmentsSheet
        isOpen={openSheet === 'instalments'}
        first={instalments}
        onClose={() => setOpenSheet(undefined)}
        onSave={chosen => {
          setInstalments(chosen);
          keep(store, chosen);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: {gap: SMALL_SIZE, padding: DEFAULT_SIZE, paddingTop: 0},
  line: {flexDirection: 'row', gap: SMALL_SIZE},
  value: {flexShrink: 1},
});
