import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {LabelledCheckbox} from '@/components/form/LabelledCheckbox';
import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {addErpServices} from '@/features/cart/changes/cartSettings';
import {useLock} from '@/features/requests/useLock';
import type {Cart} from '@/models/cart';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

type ShippingService = NonNullable<Cart['shipping_services']>[number];

interface CartShippingServicesProps {
  services: ShippingService[];
  /** Overrides the carrier of the services. */
  carrier?: string;
}

/** A carrier's optional services, such as carrying the goods upstairs. The checkboxes follow the cart in the store. */
export function CartShippingServices({services, carrier}: CartShippingServicesProps) {
  const runAlone = useLock();
  const [isBusy, setIsBusy] = useState(false);

  const toggle = ({charge_code, seller_id, carrier: carriers}: ShippingService) =>
    runAlone(async () => {
      setIsBusy(true);
      await addErpServices({
        service: {charge_code, seller_id, carrier: carrier ?? carriers?.[0] ?? null},
      });
      setIsBusy(false);
    });

  return (
    <View style={styles.services}>
      <Text variant="label">Servicii aditionale</Text>
      {services.map(service => (
        <LabelledCheckbox
          key={`${service.charge_code}_${service.seller_id}`}
          label={`${service.name} - ${service.value} lei`}
          checked={Boolean(service.selected)}
          testID={`ShippingService/${service.charge_code}`}
          onPress={() => void toggle(service)}
        />
      ))}
      {isBusy && <SpinnerLayer />}
    </View>
  );
}

const styles = StyleSheet.create({
  services: {gap: DEFAULT_SIZE, padding: DEFAULT_SIZE, paddingTop: 0},
});
