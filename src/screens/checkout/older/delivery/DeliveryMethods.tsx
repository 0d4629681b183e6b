import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {OptionButtons} from '@/features/addresses/AddressPreview/OptionButtons';
import {CartCheckboxItem} from '@/features/checkout/CartCheckboxItem/CartCheckboxItem';
import {CartDeliveryStore} from '@/features/checkout/delivery/CartDeliveryStore';
import {PlannedDay} from '@/features/checkout/delivery/PlannedDay';
import {prefetchStores} from '@/features/stores/useStores';
import {t} from '@/i18n';
import {getCartInfoState, getCartSelection, getStoresInfoState} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {type DeliveryType, offersDays} from './olderDelivery';
import type {OlderDelivery} from './useDelivery';
import {AddressChoice} from '../addresses/AddressChoice';
import {VMAddressPreview} from '../addresses/VMAddressPreview';
import {VMCartAddressView} from '../addresses/VMCartAddressView';
import {filterInStoreDeliveryPaymentMethods} from '../payment/olderPayment';

/** The delivery methods: home, another address or a store. */
export function DeliveryMethods({delivery}: {delivery: OlderDelivery}) {
  const {roles} = useTheme();
  const {cart} = useSelector(getCartInfoState);
  const {allPaymentMethods} = useSelector(getCartSelection);
  const hasStores = useSelector(getStoresInfoState).length > 0;
  const {type, address} = delivery;
  const [isAdding, setIsAdding] = useState(false);
  const canBePaidInStore = filterInStoreDeliveryPaymentMethods(allPaymentMethods).length > 0;

  useEffect(() => {
    if (!hasStores) {
      void prefetchStores();
    }
  }, [hasStores]);

  /** `adds`: also opens the form for a new address. */
  const choose = (chosen: DeliveryType, adds = false) => {
    setIsAdding(adds);
    delivery.chooseType(chosen);
  };
  const card = (of: DeliveryType, name: string, content: ReactNode, uncheckedContent?: ReactNode) => (
    <CartCheckboxItem
      name={name}
      isChecked={type === of}
      onCheckboxPress={() => choose(of)}
      checkedContent={<View style={[styles.content, {borderTopColor: roles.divider}]}>{content}</View>}
      uncheckedContent={uncheckedContent}
    />
  );
  const plannedDay = offersDays(cart) && (
    <View style={[styles.content, {borderTopColor: roles.divider}]}>
      <PlannedDay
        isTicked={delivery.isPlanning}
        onToggle={delivery.togglePlanning}
        day={delivery.day}
        onSelectDay={delivery.chooseDay}
      />
    </View>
  );

  return (
    <View role="radiogroup" style={styles.cards}>
      {card(
        'sameAsBilling',
        t('basket:checkout:delivery:sameAsBilling'),
        <>
          <VMCartAddressView
            deliveryAddress={address}
            buttons={!address && <OptionButtons onAdd={() => choose('otherAddress', true)} />}
          >
            <VMAddressPreview address={address} placeholder={t('basket:checkout:noBillingAddressSelected')} />
          </VMCartAddressView>
          {plannedDay}
        </>,
      )}
      {card(
        'otherAddress',
        t('basket:checkout:delivery:deliveryAnotherAddress'),
        <>
          <AddressChoice
            use="delivery"
            selectedAddress={address}
            onSelect={delivery.chooseAddress}
            canEdit={!address?.same_as_shipping}
            opensForm={isAdding}
          />
          {plannedDay}
        </>,
      )}
      {canBePaidInStore &&
        hasStores &&
        card(
          'store',
          t('basket:checkout:delivery:inStore'),
          <CartDeliveryStore
            type="ship_to_store"
            preselects={false}
            selectedStore={delivery.store}
            onSelectedStore={({erp_id}) => delivery.chooseStore(erp_id)}
          />,
          <Text variant="caption" tone="muted">
            {t('basket:chooseStore:description')}
          </Text>,
        )}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: {gap: DEFAULT_SIZE},
  content: {borderTopWidth: 1},
});
