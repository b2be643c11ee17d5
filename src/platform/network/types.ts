export interface Network {
  /**
   * Calls back when the network is lost (false), and when there is one again or another one (true): connections from
   * before don't work on it. The answer ends that.
   */
  subscribe(listener: (isOnline: boolean) => void): () => void;
}
