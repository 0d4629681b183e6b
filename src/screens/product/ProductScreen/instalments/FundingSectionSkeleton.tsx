import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE} from '@/theme/scaling';

/** Placeholder while the instalment offers load. */
export const FundingSectionSkeleton = () => (
  <SkeletonContent isLoading layout={[{height: 50, marginHorizontal: DEFAULT_SIZE}]} />
);
