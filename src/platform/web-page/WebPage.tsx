import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { WebView } from 'react-native-webview';
import { openAddress } from '@/app/core/openAddress';
import { isWebAddress, type WebPageProps } from './types';

/** Whether a page may go there. Mails and calls are left to the phone, and other apps stay closed, as do own links. */
function mayLoad({ url }: { url: string }) {
  if (/^(mailto|tel):/i.test(url)) void openAddress(url);
  return isWebAddress(url) || /^about:/i.test(url);
}

/**
 * An external web page inside the app, as large as its container. A page that comes with an error status is shown, too:
 * it may only say that a password was wrong.
 */
export function WebPage({ address, title, userAgent, takesBack, onLoad, onFailure }: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  const hasEnded = useRef(false);
  const canGoBack = useRef(false);

  useEffect(() => {
    if (!takesBack) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    });
    return () => subscription.remove();
  }, [takesBack]);

  /** An iPhone ends pages in the background. In the same view a new one still knows its person, unlike after a failure. */
  function loadAgain() {
    if (hasEnded.current) onFailure?.();
    else view.current?.reload();
    hasEnded.current = true;
  }

  if (!isWebAddress(address)) return null;
  return (
    <WebView
      ref={view}
      accessibilityLabel={title}
      source={{ uri: address }}
      userAgent={userAgent}
      // Addresses that aren't in this list would be opened by the system, so `mayLoad` has to see them all.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayLoad}
      // Android would open those of a new window, too.
      setSupportMultipleWindows={false}
      // Otherwise the pages would still know the former person after a sign-out.
      incognito
      // Android's web view asks nobody once the app itself may have the position.
      geolocationEnabled={false}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
      }}
      onLoad={onLoad}
      onError={onFailure}
      onRenderProcessGone={onFailure}
      onContentProcessDidTerminate={loadAgain}
    />
  );
}
