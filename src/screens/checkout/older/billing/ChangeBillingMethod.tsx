import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';

import {SheetFrame} from '../SheetFrame';
import {useBillingAddress} from './useBillingAddress';
import {VMOrderBillingMethods} from './VMOrderBillingMethods';

interface ChangeBillingMethodProps {
  onApplyChange: (address: CustomerAddress) => void;
  onClose: () => void;
}

export function ChangeBillingMethod({onApplyChange, onClose}: ChangeBillingMethodProps) {
  const {address, setAddress} = useBillingAddress();
  return (
    <SheetFrame
      title={t('basket:checkout:changeBillingMethod')}
      canModify={address !== undefined}
      onModify={() => address && onApplyChange({...address, country_code: 'RO'})}
      onClose={onClose}
    >
      <VMOrderBillingMethods selectedAddress={address} setSelectedAddress={setAddress} />
    </SheetFrame>
  );
}
