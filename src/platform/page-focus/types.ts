/** The app's navigation, as far as it matters here. */
export interface Pages {
  addListener: (event: 'state', listener: () => void) => void;
  getCurrentRoute: () => { key: string } | undefined;
}
