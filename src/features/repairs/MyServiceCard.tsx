import {CardInfo} from '@/components/CardInfo/CardInfo';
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
    <CardInfo details={repairRows(item, labelRow, buttonType)} product={productOf(item)}>
      {buttonType && (
        <VMButton
          look="filled"
          size="medium"
          label={isSelect ? `Selecteaza ${item.title}` : `Detalii cerere ${item.case_id ?? item.title}`}
          accessabilityLabel={isSelect ? 'Repairs/Select' : 'Repairs/Details'}
          onPress={onPress}
        >
          {isSelect ? 'Selecteaza' : 'Detalii'}
        </VMButton>
      )}
    </CardInfo>
  );
}
