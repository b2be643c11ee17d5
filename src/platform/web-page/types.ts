export interface WebPageProps {
  /** http or https; anything else shows nothing. */
  address: string;
  /** Read out for the page as a whole. */
  title: string;
  /** On phones; a browser keeps its own. */
  userAgent?: string;
  onFailure?: () => void;
}

export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);
