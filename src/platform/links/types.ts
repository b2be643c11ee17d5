/** Links into the app that come from outside it: from a message, a page or a scanned code. */
export interface Links {
  /** The link that has launched the app, once; nothing when it was opened in another way. */
  takeLaunchUrl(): Promise<string | null>;
  /** Calls back with each link that comes while the app runs. The answer ends that. */
  subscribe(listener: (url: string) => void): () => void;
}
