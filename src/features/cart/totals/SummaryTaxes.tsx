import {useSelector} from 'react-redux';

import {getCartInfoState} from '@/state/selectors';

import {SummaryRows} from './SummaryRows';
import {TotalsCard} from './TotalsCard';

/** What the whole cart costs. */
export function SummaryTaxes() {
  const {cart} = useSelector(getCartInfoState);
  return (
    <TotalsCard title="Sumar comanda" total={cart?.total} testID="Cart/Summary" totalTestID="Cart/Total">
      <SummaryRows />
    </TotalsCard>
  );
}
