/** The system's splash screen. It stays visible until `hide` is called. */
export interface BootSplash {
  readonly isShown: boolean;
  hide(options?: {fade?: boolean}): void;
}
