import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {t} from '@/i18n';
import type {CartLine, CartServiceLine, CartServiceOffer} from '@/models/cart';
import type {Id} from '@/models/common';
import {useTheme} from '@/theme/useTheme';

import {LineLink} from '../CartItem/LineLink';
import {addProductService, changeQuantityService, deleteService} from '../lineServices';
import {ExtraServiceCard} from './ExtraServiceCard';
import {ExtraServicesSheet} from './ExtraServicesSheet';
import {isStillOffered} from './offeredServices';

interface AddExtraServicesProps {
  product: CartLine;
  /** The promo pack that the product belongs to. */
  bundleId?: Id;
}

/** The services that were bought with a line, and the way to more of them. */
export function AddExtraServices({product, bundleId}: AddExtraServicesProps) {
  const {roles} = useTheme();
  const addMessage = useAddMessage();
  const [isChoosing, setIsChoosing] = useState(false);
  const {id, sku, seller_id, add_to_cart_available_links: offers, child_items: bought = []} = product;
  const busyItem = bundleId ?? sku;

  const confirm = async (change: Promise<string | undefined>) => {
    const message = await change;
    if (message) {
      addMessage(message, 'success');
    }
  };
  const step = (service: CartServiceLine, by: 1 | -1) =>
    void confirm(changeQuantityService(id, service.sku, seller_id, service.quantity, by, busyItem));
  const add = (chosen: CartServiceOffer[]) =>
    void addProductService(
      chosen.map(offer => ({
        sku: offer.sku,
        parent_item_id: id,
        seller_id,
        quantity: 1,
        productSku: busyItem,
      })),
    );

  return (
    <>
      {Object.keys(offers ?? {}).length > 0 && (
        <LineLink testID="Cart/Services" onPress={() => setIsChoosing(true)}>
          {t('basket:extraServices:addServices')}
        </LineLink>
      )}
      {bought.map(service => (
        <View key={service.sku} style={[styles.service, {borderTopColor: roles.divider}]}>
          <ExtraServiceCard
            extraService={service}
            controls={{
              onDelete: () => void confirm(deleteService(id, service.sku, seller_id, busyItem)),
              onDecrease: () => step(service, -1),
              onIncrease: isStillOffered(service.sku, offers) ? () => step(service, 1) : undefined,
            }}
          />
        </View>
      ))}
      <BottomModal visible={isChoosing} onClose={() => setIsChoosing(false)}>
        <ExtraServicesSheet offers={offers} onAdd={add} onClose={() => setIsChoosing(false)} />
      </BottomModal>
    </>
  );
}

const styles = StyleSheet.create({service: {borderTopWidth: 1}});
