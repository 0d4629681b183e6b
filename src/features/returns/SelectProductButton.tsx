import {VMButton} from '@/components/VMButton/VMButton';
import {useIsChanging} from '@/features/requests/useChange';
import type {Id} from '@/models/common';

import {sendingKey} from './returnRequests';

interface SelectProductButtonProps {
  itemId: Id;
  name?: string;
  testID: string;
  onPress: () => void;
}

/** Opens the return form of a product. While its return is being sent, also after the form was closed, it is disabled. */
export const SelectProductButton = ({
  itemId,
  name = 'produsul',
  testID,
  onPress,
}: SelectProductButtonProps) => (
  <VMButton
    look="filled"
    size="medium"
    disabled={useIsChanging(sendingKey(itemId))}
    label={`Selecteaza ${name}`}
    accessabilityLabel={testID}
    onPress={onPress}
  >
    Selecteaza
  </VMButton>
);
