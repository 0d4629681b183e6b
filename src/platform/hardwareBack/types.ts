/** Returns whether the press was used. */
export type BackHandler = () => boolean;

export interface HardwareBack {
  /** The latest subscriber is called first; one that uses the press keeps it from the others. */
  subscribe(handler: BackHandler): () => void;
}
