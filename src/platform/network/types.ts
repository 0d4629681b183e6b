export interface NetworkState {
  /** null: not known yet. Says nothing about whether the internet behind the network answers. */
  isConnected: boolean | null;
  /** "none", "unknown", "wifi", "cellular" or another kind of connection. */
  type: string;
}

export interface NetworkFacility {
  getState(): Promise<NetworkState>;
  /** Reports the present state first, then each change. Returns what ends the subscription. */
  subscribe(listener: (state: NetworkState) => void): () => void;
}
