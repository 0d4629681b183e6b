/** A phone leaves the screens beneath the one in front as they are. */
export {};
