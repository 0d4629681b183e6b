import {useSelector} from 'react-redux';

import type {Id} from '@/models/common';
import type {RootState} from '@/state/rootReducer';
import {getCartInfoState} from '@/state/selectors';

/** Whether a change of a line (by its sku) or of a pack (by its id) waits for the shop's answer. */
export const useIsBusy = (item: Id): boolean =>
  useSelector((state: RootState) => getCartInfoState(state).cartItemLoading.includes(item));
