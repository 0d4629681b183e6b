/** The picture that the system shows until the app draws. It stays until it is hidden. */
export interface BootSplash {
  readonly isShown: boolean;
  hide(options?: {fade?: boolean}): void;
}
