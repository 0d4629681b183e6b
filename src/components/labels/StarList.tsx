import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {themeStyles} from '@/theme/palettes';

const STARS = [1, 2, 3, 4, 5];

/** The five stars of a rating, rounded to whole stars. */
export const generateStarList = (rating: number | null | undefined, size?: number, keyPrefix = '') =>
  STARS.map(star => (
    <VMIconFont
      key={`${keyPrefix}${star}`}
      name="rating"
      size={size || 14}
      color={star <= Math.round(rating ?? 0) ? themeStyles.starsColor : themeStyles.starGray}
    />
  ));
