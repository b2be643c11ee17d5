import { WebView } from 'react-native-webview';
import { isWebAddress, type WebPageProps } from './types';

/** An external web page inside the app, as large as its container. */
export const WebPage = ({ address, title, userAgent, onFailure }: WebPageProps) =>
  isWebAddress(address) ? (
    <WebView
      accessibilityLabel={title}
      source={{ uri: address }}
      userAgent={userAgent}
      originWhitelist={['http://*', 'https://*']}
      // Otherwise the pages would still know the former person after a sign-out.
      incognito
      onError={onFailure}
      onHttpError={onFailure}
    />
  ) : null;
