import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {t} from '@/i18n';
import type {CartLine} from '@/models/cart';
import type {Id} from '@/models/common';
import {useTheme} from '@/theme/useTheme';

import {ExtraServiceCard} from './ExtraServiceCard';
import {ExtraServicesSheet} from './ExtraServicesSheet';
import {useServiceChanges} from './useServiceChanges';
import {LineLink} from '../CartItem/LineLink';

interface AddExtraServicesProps {
  product: CartLine;
  /** The promo pack that the product belongs to. */
  bundleId?: Id;
}

/** The services that were bought with a line, and the way to more of them. */
export function AddExtraServices({product, bundleId}: AddExtraServicesProps) {
  const {roles} = useTheme();
  const [isChoosing, setIsChoosing] = useState(false);
  const {add, controlsOf} = useServiceChanges(product, bundleId);
  const {add_to_cart_available_links: offers, child_items: bought = []} = product;

  return (
    <>
      {Object.keys(offers ?? {}).length > 0 && (
        <LineLink testID="Cart/Services" onPress={() => setIsChoosing(true)}>
          {t('basket:extraServices:addServices')}
        </LineLink>
      )}
      {bought.map(service => (
        <View key={service.sku} style={[styles.service, {borderTopColor: roles.divider}]}>
          <ExtraServiceCard extraService={service} controls={controlsOf(service)} />
        </View>
      ))}
      <BottomModal visible={isChoosing} onClose={() => setIsChoosing(false)}>
        <ExtraServicesSheet offers={offers} onAdd={add} onClose={() => setIsChoosing(false)} />
      </BottomModal>
    </>
  );
}

const styles = StyleSheet.create({service: {borderTopWidth: 1}});
