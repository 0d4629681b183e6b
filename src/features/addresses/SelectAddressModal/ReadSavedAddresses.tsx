import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {MEDIUM_SIZE} from '@/theme/scaling';

import {useMyAddresses} from '../useMyAddresses';

const bone = {height: 90, marginHorizontal: MEDIUM_SIZE, marginBottom: MEDIUM_SIZE};
const bones = ['first', 'second', 'third'].map(key => ({key, ...bone}));

/** Loads the customer's addresses into the store, and holds the place of their list until they are there. */
export function ReadSavedAddresses() {
  const {hasFailed, getAddressData} = useMyAddresses();
  return hasFailed ? <LoadFailure onRetry={getAddressData} /> : <SkeletonContent isLoading layout={bones} />;
}
