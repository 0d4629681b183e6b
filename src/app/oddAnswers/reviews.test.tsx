/*
 * Hands the review and question screens to drawFromOddAnswers with fixed params. The two image
 * screens share one list of images.
 */
import {ScreenRoutes} from '@/navigation/routes';
import {reviewsScreens} from '@/screens/reviews/reviewsScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

const reviewImages = [{reviewId: 'CST1001.2', imageUrl: 'https://cdn.example/1.jpg'}];
/**
 * Used in two shapes: ReviewsScreen gets it as the single entry of an items list, VendorReviews
 * gets the object itself.
 */
const reviewsSummaries = {reviews: {total: 9, value: 3}};

drawFromOddAnswers(reviewsScreens, {
  [ScreenRoutes.ReviewsScreen]: {params: {productSKU: 'CST1001', reviews: {items: [reviewsSummaries]}}},
  [ScreenRoutes.ReviewImagesScreen]: {params: {productSKU: 'CST1001', reviewImages}},
  [ScreenRoutes.ReviewImageScreen]: {params: {productSKU: 'CST1001', reviewImages}},
  [ScreenRoutes.QuestionsScreen]: {params: {productSKU: 'MSR1001'}},
  [ScreenRoutes.VendorReviews]: {params: {sellerId: 12, reviewsSummaries}},
});
