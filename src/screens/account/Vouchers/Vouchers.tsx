import {Screen} from '@/components/Screen/Screen';
import {tab, VMTabView} from '@/components/VMTabView/VMTabView';
import {t} from '@/i18n';

import {useVouchers} from './useVouchers';
import {VouchersTab} from './VouchersTab';

/** The customer's vouchers and gift cards. */
export function Vouchers() {
  const {vouchers, ...state} = useVouchers();
  const isActive = ({status}: (typeof vouchers)[number]) => status === 'active';
  const tabs = [
    tab({
      label: t('myAccount:vouchers:active'),
      TabContentComponent: VouchersTab,
      TabContentProps: {...state, vouchers: vouchers.filter(isActive), takesGiftCards: true},
    }),
    tab({
      label: t('myAccount:vouchers:inactive'),
      TabContentComponent: VouchersTab,
      TabContentProps: {...state, vouchers: vouchers.filter(voucher => !isActive(voucher))},
    }),
  ];
  return (
    <Screen title={t('myAccount:vouchers:title')} headerProps={{showSearchIcon: false}}>
      <VMTabView tabs={tabs} />
    </Screen>
  );
}
