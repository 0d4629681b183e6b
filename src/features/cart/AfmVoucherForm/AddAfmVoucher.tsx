import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {t} from '@/i18n';
import type {CartLine, CartServiceOffer} from '@/models/cart';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {AfmVoucherForm, type AfmVoucherFormHandle} from './AfmVoucherForm';
import type {AfmVoucher} from '../addToCart/cartItem';
import {LineLink} from '../CartItem/LineLink';
import {fundVoucherOffer, handleAfmSubmit} from '../changes/lineServices';

/** Offers the environment fund's voucher for a line that can be paid with one. */
export function AddAfmVoucher({product}: {product: CartLine}) {
  const [isOpen, setIsOpen] = useState(false);
  const offer = fundVoucherOffer(product);
  const close = () => setIsOpen(false);
  return (
    offer && (
      <>
        <LineLink testID="Cart/FundVoucher" onPress={() => setIsOpen(true)}>
          {t('basket:extraServices:addAfmService')}
        </LineLink>
        <BottomModal white visible={isOpen} onClose={close}>
          <VoucherSheet
            offer={offer}
            onAdd={voucher => {
              close();
              void handleAfmSubmit(voucher, product);
            }}
            onClose={close}
          />
        </BottomModal>
      </>
    )
  );
}

interface VoucherSheetProps {
  offer: CartServiceOffer;
  onAdd: (voucher: AfmVoucher) => void;
  onClose: () => void;
}

/** A separate component, so that each opening of the sheet mounts an empty form. */
function VoucherSheet({offer, onAdd, onClose}: VoucherSheetProps) {
  const form = useRef<AfmVoucherFormHandle>(null);
  const [voucher, setVoucher] = useState<AfmVoucher>();
  return (
    <>
      <View style={styles.form}>
        <Text variant="title" accessibilityRole="header">
          {t('product:afm:addVoucher')}
        </Text>
        <AfmVoucherForm ref={form} data={offer} onChange={setVoucher} />
      </View>
      <VMBottomActionArea
        isFlat
        secondaryButton={t('misc:cancel')}
        onPressSecondaryButton={onClose}
        primaryButton={t('misc:add')}
        primaryButtonAccessibilityLabel="Cart/AddFundVoucher"
        onPressPrimaryButton={() => (voucher ? onAdd(voucher) : form.current?.triggerErrors())}
      />
    </>
  );
}

const styles = StyleSheet.create({
  form: {gap: DEFAULT_SIZE, paddingHorizontal: DEFAULT_SIZE, paddingTop: DEFAULT_SIZE},
});
