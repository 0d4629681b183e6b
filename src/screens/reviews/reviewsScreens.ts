/*
 * Ties each review and question route to a screen whose module is imported inside its loader, so
 * nothing is imported from these screen folders at the top of the module.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

/**
 * Each loader picks one named export from its module. The satisfies clause checks the table
 * against ScreenTable while its type keeps these exact route keys.
 */
export const reviewsScreens = {
  [ScreenRoutes.ReviewsScreen]: lazyScreen(
    async () => (await import('./ReviewsScreen/ReviewsScreen')).ReviewsScreen,
  ),
  [ScreenRoutes.ReviewImagesScreen]: lazyScreen(
    async () => (await import('./ReviewImagesScreen/ReviewImagesScreen')).ReviewImagesScreen,
  ),
  [ScreenRoutes.ReviewImageScreen]: lazyScreen(
    async () => (await import('./ReviewImageScreen/ReviewImageScreen')).ReviewImageScreen,
  ),
  [ScreenRoutes.QuestionsScreen]: lazyScreen(
    async () => (await import('./QuestionsScreen/QuestionsScreen')).QuestionsScreen,
  ),
  [ScreenRoutes.VendorReviews]: lazyScreen(
    async () => (await import('./VendorReviews/VendorReviews')).VendorReviews,
  ),
  [ScreenRoutes.MyReviews]: lazyScreen(async () => (await import('./MyReviews/MyReviews')).MyReviews),
} satisfies ScreenTable;
