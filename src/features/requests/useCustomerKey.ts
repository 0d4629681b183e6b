import {useSelector} from 'react-redux';

import {getAuthInfoState} from '@/state/selectors';

/** Part of every request's key: what was answered to one customer is never shown to another. */
export const useCustomerKey = () => useSelector(getAuthInfoState)?.customer?.id ?? 'guest';
