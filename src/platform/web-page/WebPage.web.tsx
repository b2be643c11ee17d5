import { isWebAddress, type WebPageProps } from './types';

/** Only pages of another origin are embedded: one of the app's own could access the app. */
const isForeign = (address: string) => isWebAddress(address) && new URL(address).origin !== window.location.origin;

export const WebPage = ({ address, title, onLoad }: WebPageProps) =>
  isForeign(address) ? (
    <iframe
      title={title}
      src={address}
      // oxlint-disable-next-line react/iframe-missing-sandbox -- a foreign page keeps to its own origin
      sandbox="allow-downloads allow-forms allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts"
      style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
      onLoad={onLoad}
    />
  ) : null;
