import {useWindowDimensions} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {leafCorners} from '@/theme/leafCorners';
import {BORDER_RADIUS, DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

/** Placeholder of a brand's page. */
export function SkeletonSiS() {
  const width = useWindowDimensions().width - 2 * DEFAULT_SIZE;
  const corners = {borderRadius: 0, ...leafCorners};
  return (
    <SkeletonContent
      isLoading
      containerStyle={{marginTop: 3, marginHorizontal: DEFAULT_SIZE}}
      layout={[
        {height: width / 2, marginVertical: MEDIUM_SIZE, ...corners},
        {width: 150, height: 30, marginBottom: MEDIUM_SIZE, ...corners},
        {height: 250, marginBottom: 40, borderRadius: BORDER_RADIUS},
        {height: 250, borderRadius: BORDER_RADIUS},
      ]}
    />
  );
}
