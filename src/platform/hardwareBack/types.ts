/** Returns whether the press was used. */
export type BackHandler = () => boolean;

export interface HardwareBack {
  /** The latest subscriber is called first; one that uses the press keeps it from the others. */
  subscribe(handler: BackHandler): () => void;
  /**
   * For a browser tab that was opened with a link into the app: its history holds no earlier page, but the stack may hold
   * a screen beneath the first one.
   */
  setFallback(goBack: () => void): void;
}
