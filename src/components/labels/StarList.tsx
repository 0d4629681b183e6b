import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {themeStyles} from '@/theme/palettes';

const STARS = 5;

/** The five stars of a rating, rounded to whole stars, for a row. */
export function generateStarList(rating: number | null | undefined, size = 14) {
  const filled = Math.min(STARS, Math.max(0, Math.round(rating ?? 0)));
  return (
    <>
      <VMIconFont name="rating" repeat={filled} size={size} color={themeStyles.starsColor} />
      <VMIconFont name="rating" repeat={STARS - filled} size={size} color={themeStyles.starGray} />
    </>
  );
}
