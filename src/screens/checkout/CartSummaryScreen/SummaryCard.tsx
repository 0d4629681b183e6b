import type {ReactNode} from 'react';

import {ChoiceCard} from '@/features/checkout/summary/ChoiceCard';
import {navigateTo} from '@/navigation/navigate';
import type {ScreenRoute} from '@/navigation/routes';

interface SummaryCardProps {
  name: 'Delivery' | 'Billing' | 'Payment';
  title: string;
  /** The step that the button opens. */
  step: ScreenRoute;
  children: ReactNode;
}

/** A choice of an earlier step, with a button to change it. */
export const SummaryCard = ({name, title, step, children}: SummaryCardProps) => (
  <ChoiceCard title={title} modifyTestID={`Summary/Modify/${name}`} onModify={() => navigateTo(step)}>
    {children}
  </ChoiceCard>
);
