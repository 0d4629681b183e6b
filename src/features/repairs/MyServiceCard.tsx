import {CardInfo} from '@/components/CardInfo/CardInfo';
import {Subject} from '@/components/Touchable/Subject';
import {VMButton} from '@/components/VMButton/VMButton';

import {productOf} from './productOf';
import {type RepairCardButton, type RepairRecord, repairRows} from './repairRows';
import {useLabelRow} from './useLabelRow';

interface MyServiceCardProps {
  item: RepairRecord;
  /** Without a button the card shows more rows. */
  buttonType?: RepairCardButton;
  onPress?: () => void;
}

/** A product that can be repaired, or a repair request. */
export function MyServiceCard({item, buttonType, onPress}: MyServiceCardProps) {
  const labelRow = useLabelRow(item);
  const isSelect = buttonType === 'select';
  return (
    <Subject value={item.title}>
      <CardInfo details={repairRows(item, labelRow, buttonType)} product={productOf(item)}>
        {buttonType && (
          <VMButton
            look="filled"
            size="medium"
            accessabilityLabel={isSelect ? 'Repairs/Select' : 'Repairs/Details'}
            onPress={onPress}
          >
            {isSelect ? 'Selecteaza' : 'Detalii'}
          </VMButton>
        )}
      </CardInfo>
    </Subject>
  );
}
