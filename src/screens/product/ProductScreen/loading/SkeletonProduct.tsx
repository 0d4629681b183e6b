/*
 * Draws grey blocks in the rough shape of the product page, with or without those for the header.
 */
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE} from '@/theme/scaling';

interface SkeletonProductProps {
  /**
   * Passed on to SkeletonContent, which decides what to show when it is false.
   */
  loading: boolean;
  /** Without the header, which is already shown. */
  hasHeaderBlock?: boolean;
}

/** Placeholder while the product loads. */
export function SkeletonProduct({loading, hasHeaderBlock = false}: SkeletonProductProps) {
  // The order matters: leafCorners comes last, so its corners win over the general radius of 0.
  const corners = {borderRadius: 0, ...leafCorners};
  return (
    <SkeletonContent
      isLoading={loading}
      containerStyle={{gap: DEFAULT_SIZE, marginHorizontal: DEFAULT_SIZE}}
      layout={[
        ...(hasHeaderBlock
          ? []
          : [
              {height: 40, ...corners},
              {height: 700, ...corners},
            ]),
        {height: 60, ...corners},
        {height: 150, ...corners},
      ]}
    />
  );
}
