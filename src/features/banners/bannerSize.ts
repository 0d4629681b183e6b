/** Width divided by height. */
export const BANNER_RATIO = 1.5;

export const getBannerHeightBasedOnContainerWidth = (width: number): number => width / BANNER_RATIO;
