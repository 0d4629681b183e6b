export interface Links {
  /** Hands the address to the browser, or to the app that claims it. Answers whether one took it. */
  openAddress(address: string): Promise<boolean>;
  canOpenAddress(address: string): Promise<boolean>;
  /** The app's own page in the system settings. */
  openAppSettings(): Promise<void>;
}
