/** Tabs of one browser share the stored values, but not what is in memory. Phones have a single app. */
export interface BrowserTabs {
  /** Whether other tabs can change the stored values. */
  shareStorage: boolean;
  /** Calls the listener when another tab has changed a value of `secureStorage`. */
  onSecretChange(key: string, listener: () => void): void;
  /** Runs tasks of the same name one after the other, also those of other tabs. */
  alone<Result>(name: string, task: () => Promise<Result>): Promise<Result>;
}
