/*
 * Builds a placeholder layout for `SkeletonContent` from the window width: a title bar and rows of
 * two cards, repeated for each section. With the default of four rows, the four sections hold 32
 * cards.
 */
import {useWindowDimensions} from 'react-native';

import {type SkeletonBone, SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, EXTRA_LARGE_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';

const SECTIONS = 4;

/** Placeholder of a campaign's sections. */
export function SkeletonPromotions({rowsNumber = 4}: {rowsNumber?: number}) {
  const width = useWindowDimensions().width / 2 - MEDIUM_SIZE;
  // `leafCorners` is spread last so that its values win over the plain radius of 0.
  const card: SkeletonBone = {width, height: 310, borderRadius: 0, ...leafCorners};
  const sections = Array.from({length: SECTIONS}, (): SkeletonBone => ({
    marginBottom: EXTRA_LARGE_SIZE,
    children: [
      {width, height: 32},
      ...Array.from({length: rowsNumber}, (_, row): SkeletonBone => ({
        flexDirection: 'row',
        gap: SMALL_SIZE,
        marginTop: row === 0 ? MEDIUM_SIZE : SMALL_SIZE,
        children: [card, card],
      })),
    ],
  }));
  return <SkeletonContent isLoading layout={sections} containerStyle={{padding: DEFAULT_SIZE}} />;
}
