/** Only a browser has a mouse, whose click follows every movement. */
export const ignoreClickOfSwipe = () => undefined;
