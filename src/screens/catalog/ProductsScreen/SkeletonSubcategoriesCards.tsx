/*
 * Draws the placeholder for the row of subcategory cards, with a scroll bar line from five
 * subcategories on.
 */
import {View} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';

/** Three cards fill the width of a phone. */
const card = {width: 140, height: 200};
const cards = {
  flexDirection: 'row',
  gap: SMALL_SIZE,
  marginTop: MEDIUM_SIZE,
  marginLeft: DEFAULT_SIZE,
  children: [card, card, card],
} as const;
const scrollBar = {
  width: 'auto',
  height: 4,
  marginTop: DEFAULT_SIZE,
  marginHorizontal: DEFAULT_SIZE,
} as const;

interface SkeletonSubcategoriesCardsProps {
  loading: boolean;
  subCategoriesNumber?: number;
}

export function SkeletonSubcategoriesCards({
  loading,
  subCategoriesNumber = 0,
}: SkeletonSubcategoriesCardsProps) {
  // The number defaults to 0, so a caller that leaves it out gets no placeholder at all.
  if (subCategoriesNumber === 0) {
    return null;
  }
  // The children are copied because the constant's tuple is readonly. The line has no content to
  // reveal, so it is always loading.
  return (
    <View style={{overflow: 'hidden'}}>
      <SkeletonContent isLoading={loading} layout={[{...cards, children: [...cards.children]}]} />
      {subCategoriesNumber > 4 && <SkeletonContent isLoading layout={[scrollBar]} />}
    </View>
  );
}
