export interface Network {
  /**
   * Calls back when the network is lost (false), and when it's back, leads to the internet again or has changed (true):
   * older connections don't work on the new one. Returns the function to unsubscribe.
   */
  subscribe(listener: (isOnline: boolean) => void): () => void;
}
