import {prefetchCategoryTree} from '@/features/categories/useCategoryTree';
import {prefetchBanners} from '@/screens/home/HomeScreen/bannersRequest';

/**
 * Sends the requests for the top of the home screen before React renders. The screen itself mounts only once the
 * customer and the campaign are known, and would show placeholders until then.
 */
export function prefetchHome() {
  void prefetchCategoryTree();
  void prefetchBanners();
}
