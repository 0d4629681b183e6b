import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {StockStatusEnum} from '@/constants/enums';
import {AddButton} from '@/features/cart/addToCart/AddButton';
import {KeldaAddButton} from '@/features/cart/addToCart/KeldaAddButton';
import {t} from '@/i18n';
import {SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {AddToCartQuantity} from './AddToCartQuantity';
import {barState} from './barState';

interface VMReserveAddButtonProps {
  onAdd: (quantity: number) => void;
  onPressResealed: () => void;
  /** Stock of the first offer. */
  stockStatus: number;
  disabled: boolean;
  /** The product can be reserved in a store. */
  reservationAvailability: boolean;
  /** There are open-box units of the product. */
  displayResealedButton: boolean;
  /** The product is being added. */
  isLoadingAction: boolean;
  isSpecialCampaign: boolean;
  withQuantity: boolean;
}

/** The product page's bottom bar: adds the product to the cart or, if it is sold out, opens its open-box units. */
export function VMReserveAddButton({
  onAdd,
  onPressResealed,
  isLoadingAction,
  isSpecialCampaign,
  withQuantity,
  ...input
}: VMReserveAddButtonProps) {
  const {isKelda} = useTheme();
  const [quantity, setQuantity] = useState(1);
  const {isUnavailable, leadsToResealed} = barState(input);
  const isLocked = isUnavailable || isLoadingAction;
  const Button = isKelda ? KeldaAddButton : AddButton;
  return (
    <View style={styles.bar}>
      {withQuantity && (
        <AddToCartQuantity quantity={quantity} disabled={isLocked} updateQuantity={setQuantity} />
      )}
      <View style={styles.button}>
        <Button
          label={input.stockStatus === StockStatusEnum.preorder ? t('misc:preorder') : t('misc:addToCart')}
          disabled={isLocked}
          leadsToResealed={leadsToResealed}
          isSpecialCampaign={isSpecialCampaign}
          onAdd={() => onAdd(Math.max(quantity, 1))}
          onPressResealed={onPressResealed}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  button: {flex: 1},
});
