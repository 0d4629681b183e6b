/** The store's own dialog for rating the app. */
export interface StoreReview {
  isAvailable(): Promise<boolean>;
  /** Answers whether the dialog came to its end. The store decides whether it is shown at all. */
  request(): Promise<boolean>;
}
