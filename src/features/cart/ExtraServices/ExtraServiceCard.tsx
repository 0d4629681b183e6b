import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Subject} from '@/components/Touchable/Subject';
import {findText} from '@/i18n';
import type {CartServiceLine} from '@/models/cart';
import type {RootState} from '@/state/rootReducer';
import {getCartInfoState} from '@/state/selectors';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatPriceText} from '@/utils/prices';

import {serviceLabel} from './offeredServices';
import {BasketExtraServices} from './testIds';
import {ToastCart} from '../messages/ToastCart';
import {useClosableMessages} from '../messages/useClosableMessages';
import {priceOfPieces} from '../model/priceOfPieces';
import {Stepper} from '../Quantity/Stepper';

interface ExtraServiceCardProps {
  extraService: CartServiceLine;
  /** False when the row above has the same category. */
  showTitle?: boolean;
  /** Without them the row is read-only. */
  controls?: {
    onDelete: () => void;
    onDecrease: () => void;
    /** Absent when the service is no longer offered. */
    onIncrease?: () => void;
  };
}

/** A service that was bought with a line. */
export function ExtraServiceCard({extraService, showTitle = true, controls}: ExtraServiceCardProps) {
  const {roles} = useTheme();
  // Only its part of the store, because the rest changes with every press in the cart.
  const cart = useSelector((state: RootState) => getCartInfoState(state).cart);
  const {messages, close} = useClosableMessages(extraService, cart);
  const {category, name, quantity, price, disabled, additional_data} = extraService;
  const face = disabled ? {color: roles.disabledText} : undefined;
  const voucher = category === 'buyback' ? additional_data?.afm : undefined;

  return (
    <Subject value={serviceLabel(category, name)}>
      <View style={styles.card}>
        {!!category && (
          <View>
            {showTitle && (
              <Text
                variant="captionLabel"
                tone="muted"
                testID={BasketExtraServices.ExtraServiceCategory}
                style={face}
              >
                {findText(`basket:extraServices:row:${category}`)}
              </Text>
            )}
            <Text variant="body" numberOfLines={2} testID={BasketExtraServices.ExtraServiceName} style={face}>
              {serviceLabel(category, name)}
            </Text>
            {!!voucher?.voucher_code && <Text variant="caption">Cod cupon: {voucher.voucher_code}</Text>}
            {!!voucher?.telephone && <Text variant="caption">Nr. tel.: {voucher.telephone}</Text>}
          </View>
        )}
        <View style={styles.row}>
          {controls ? (
            <Stepper
              testID="ExtraService"
              isDeleting={quantity === 1}
              onDecrease={quantity === 1 ? controls.onDelete : controls.onDecrease}
              onIncrease={controls.onIncrease}
            >
              <Text
                variant="label"
                testID={BasketExtraServices.ExtraServiceQty}
                style={[styles.quantity, face]}
              >
                {quantity} buc
              </Text>
            </Stepper>
          ) : (
            <Text variant="body" testID={BasketExtraServices.ExtraServiceQty} style={face}>
              x{quantity} buc.
            </Text>
          )}
          <Text variant="label" testID={BasketExtraServices.ExtraServicePrice} style={face}>
            {formatPriceText(priceOfPieces(price, quantity))}
          </Text>
        </View>
        {messages.map((message, position) => (
          <ToastCart key={position} message={message} onRemove={() => close(message)} />
        ))}
      </View>
    </Subject>
  );
}

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, paddingVertical: SMALL_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SMALL_SIZE},
  quantity: {minWidth: 60, textAlign: 'center'},
});
