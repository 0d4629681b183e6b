import type {CardInfoDetail} from '@/components/CardInfo/CardRows';
import {useOpenPdf} from '@/features/documents/useOpenPdf';
import type {RepairServiceRequest} from '@/models/orders';

/** The row of a repair request's transport label, which opens as a PDF. */
export function useLabelRow({
  id,
  awb_label: label,
}: Partial<Pick<RepairServiceRequest, 'id' | 'awb_label'>>): CardInfoDetail {
  const {open} = useOpenPdf('Eticheta nu este inca generata, incearca mai tarziu!');
  return {
    label: 'Eticheta AWB:',
    info: 'Vezi eticheta',
    spokenInfo: 'Vezi eticheta AWB',
    isHidden: !label,
    onPress: () => void open(`Eticheta AWB ${id}`, async () => label),
  };
}
