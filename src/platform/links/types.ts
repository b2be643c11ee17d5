/** Links into the app that come from outside it: from a message, a page or a scanned code. */
export interface Links {
  /** The link that has launched the app, only once; null when it was opened in another way. */
  takeLaunchUrl(): Promise<string | null>;
  /** Calls back with each link that is opened while the app runs. Returns the function to unsubscribe. */
  subscribe(listener: (url: string) => void): () => void;
}
