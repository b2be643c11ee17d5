/** A language that the app can be switched to. */
export interface Language {
  id: string;
  name: string;
  code: string;
  /** The URL of its translation file, if the cloud has one. */
  file?: string;
}
