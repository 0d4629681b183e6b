/*
 * Describes four grey rows shaped like product suggestions and shows them as a loading
 * placeholder.
 */
import {SkeletonContent, type SkeletonBone} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

/**
 * The text column is as high as the 56 picture, so its two bars of 16 stand at the top and bottom
 * with 24 between them.
 */
const productRow = (key: string): SkeletonBone => ({
  key,
  flexDirection: 'row',
  gap: SMALL_SIZE,
  paddingVertical: SMALL_SIZE,
  children: [
    {key: 'picture', width: 56, height: 56},
    {
      key: 'texts',
      flex: 1,
      justifyContent: 'space-between',
      children: [
        {key: 'name', width: '90%', height: 16},
        {key: 'price', width: '35%', height: 16},
      ],
    },
  ],
});

const ROWS = ['1', '2', '3', '4'].map(productRow);

/** The placeholder of the first suggestions. */
export const SuggestionsSkeleton = () => (
  <SkeletonContent isOnSurface isLoading layout={ROWS} containerStyle={{paddingHorizontal: DEFAULT_SIZE}} />
);
