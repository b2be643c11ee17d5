/** A language that the app can be switched to. */
export interface Language {
  id: string;
  name: string;
  code: string;
  /** The address of its translation file, where the cloud has one. */
  file?: string;
}
