import {useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {t} from '@/i18n';
import type {Cart} from '@/models/cart';
import {SMALL_SIZE} from '@/theme/scaling';

import {AddVoucherPopup} from './AddVoucherPopup';
import {AppliedVoucher} from './AppliedVoucher';
import {Voucher} from './Voucher';
import {VoucherCodeField} from './VoucherCodeField';
import {VoucherController} from './VoucherController';
import {getAccountVouchers, getAppliedVouchers, getExtraVouchers} from './voucherLists';
import {addVoucher, deleteVoucher} from '../changes/vouchers';

/** Coupons and gift cards: those that the cart offers, the customer's own, and those that are applied. */
export function Vouchers({cartInfo: {coupons, available_coupons}}: {cartInfo: Cart}) {
  const {height: windowHeight} = useWindowDimensions();
  const [isAdding, setIsAdding] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
  const [isChanging, setIsChanging] = useState(false);
  const applied = getAppliedVouchers(coupons);
  const extra = getExtraVouchers(available_coupons);
  const own = getAccountVouchers(available_coupons);
  const closeAdding = () => setIsAdding(false);
  const closeRemoving = () => setIsRemoving(false);

  const change = async (send: (code: string) => Promise<boolean>, code: string) => {
    closeAdding();
    closeRemoving();
    setIsChanging(true);
    await send(code);
    setIsChanging(false);
  };
  const add = (code: string) => void change(addVoucher, code);
  const remove = (code: string) => void change(deleteVoucher, code);

  const offers = (vouchers: typeof own) =>
    vouchers.map(voucher => (
      <Voucher key={voucher.code} voucher={voucher} disabled={isChanging} onAddVoucher={add} />
    ));

  return (
    <View style={styles.cards}>
      {extra.length > 0 && (
        <VoucherController
          highlighted
          label={`${t('basket:vouchers:extraVouchers')} (${extra.length})`}
          description={t('basket:vouchers:extraVouchersInfo')}
        >
          {offers(extra)}
        </VoucherController>
      )}
      <VoucherController
        label={`${t('basket:vouchers:addVoucher')} (${own.length})`}
        testID="Vouchers/Add"
        openVoucherSheet={() => setIsAdding(true)}
      />
      {applied.length > 0 && (
        <VoucherController
          label={`${t('basket:vouchers:appliedVouchers')} (${applied.length})`}
          testID="Vouchers/Applied"
          openVoucherSheet={() => setIsRemoving(true)}
        />
      )}
      <BottomModal white visible={isAdding} onClose={closeAdding}>
        <AddVoucherPopup
          title={t('basket:vouchers:addVoucher')}
          height={windowHeight / 2 + 50}
          onCancel={closeAdding}
          field={<VoucherCodeField disabled={isChanging} onAddVoucher={add} />}
        >
          {offers(own)}
        </AddVoucherPopup>
      </BottomModal>
      <BottomModal white visible={isRemoving} onClose={closeRemoving}>
        <AddVoucherPopup
          title={t('basket:vouchers:appliedVouchers')}
          height={windowHeight / 2}
          onCancel={closeRemoving}
        >
          {applied.map(code => (
            <AppliedVoucher key={code} voucher={code} disabled={isChanging} onRemove={remove} />
          ))}
        </AddVoucherPopup>
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({cards: {gap: SMALL_SIZE}});
