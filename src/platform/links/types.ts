export interface Links {
  /**
   * Hands the address to the browser, or to the app for calls, messages or maps that claims it. Answers whether one
   * took it: none takes an address of any other kind.
   */
  openAddress(address: string): Promise<boolean>;
  canOpenAddress(address: string): Promise<boolean>;
  /** The app's own page in the system settings. */
  openAppSettings(): Promise<void>;
}
