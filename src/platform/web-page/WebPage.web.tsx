import { isWebAddress, type WebPageProps } from './types';

/** The app's page is isolated, and lets only pages in that bring no cookies of their own. */
const isolated = { credentialless: '' } as object;

export const WebPage = ({ address, title }: WebPageProps) =>
  isWebAddress(address) ? (
    <iframe
      {...isolated}
      title={title}
      src={address}
      sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
      style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
    />
  ) : null;
