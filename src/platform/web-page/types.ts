export interface WebPageProps {
  /** http or https; anything else shows nothing. */
  address: string;
  /** For screen readers: the name of the whole page. */
  title: string;
  /** Only on phones; a browser always sends its own. */
  userAgent?: string;
  onFailure?: () => void;
}

export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);
