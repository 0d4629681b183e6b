/** Answers whether the press was used. */
export type BackHandler = () => boolean;

export interface HardwareBack {
  /** The latest subscriber is asked first; one that uses the press keeps it from the others. */
  subscribe(handler: BackHandler): () => void;
  /** For a browser tab that was opened with the app: no page lies before it, but a screen beneath it may. */
  setWayUp(goUp: () => void): void;
}
