/** A photo of a product's reviews. */
export type ReviewImageEntry = {reviewId: string; imageUrl: string};
