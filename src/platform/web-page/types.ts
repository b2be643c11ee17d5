export interface WebPageProps {
  /** http or https; anything else shows nothing. */
  address: string;
  /** For screen readers: the name of the whole page. */
  title: string;
  /** Only on phones; a browser always sends its own. */
  userAgent?: string;
  /** Whether Android's Back goes to the former web page. It must be left to a screen above this one. */
  takesBack?: boolean;
  /** After each page, and on Android also right before a failure. */
  onLoad?: () => void;
  onFailure?: () => void;
}

export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);
