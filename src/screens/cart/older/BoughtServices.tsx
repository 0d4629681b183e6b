import {StyleSheet, View} from 'react-native';

import {ExtraServiceCard} from '@/features/cart/ExtraServices/ExtraServiceCard';
import {useServiceChanges} from '@/features/cart/ExtraServices/useServiceChanges';
import type {CartLine, CartServiceLine} from '@/models/cart';
import type {Id} from '@/models/common';
import {useTheme} from '@/theme/useTheme';

interface BoughtServicesProps {
  line: CartLine;
  services: CartServiceLine[];
  /** The promo pack that the line belongs to. */
  bundleId?: Id;
}

/** Services that were bought with a line. Outside packs, those of one category share its title. */
export function BoughtServices({line, services, bundleId}: BoughtServicesProps) {
  const {roles} = useTheme();
  const {controlsOf} = useServiceChanges(line, bundleId);
  return services.map((service, position) => {
    const beginsCategory = service.category !== services[position - 1]?.category;
    return (
      <View key={service.sku} style={beginsCategory && [styles.category, {borderTopColor: roles.divider}]}>
        <ExtraServiceCard
          extraService={service}
          showTitle={beginsCategory || bundleId !== undefined}
          controls={controlsOf(service)}
        />
      </View>
    );
  });
}

const styles = StyleSheet.create({category: {borderTopWidth: 1}});
