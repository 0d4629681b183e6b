import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE} from '@/theme/scaling';

/** Holds the place of the instalment offers while they are calculated. */
export const FundingSectionSkeleton = () => (
  <SkeletonContent isLoading layout={[{height: 50, marginHorizontal: DEFAULT_SIZE}]} />
);
