/*
 * Puts a bar above either a web page or a status. The address decides: if it passes as a web
 * address, the page is shown and looks after its own loading and failures. Otherwise the status
 * and the retry passed in apply.
 */
import { Box } from '@/_shared/design-system/components/Box';
import type { NavigationTopBarProps } from '@/_shared/design-system/components/navigation/NavigationTopBar';
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { PageStatus, type PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { translate } from '@/app/core/translate';
import { isWebAddress } from '@/platform/web-page/types';
import { OwnWebPage } from './OwnWebPage';

interface WebviewProps {
  /**
   * Spread after the bar's defaults, so an icon or a label in it replaces the cross or its label.
   * Its title also names the web page.
   */
  navigationTopBar?: NavigationTopBarProps;
  webview: { source: { uri: string } };
  /** While there is no address. */
  status?: PageStatusName;
  onRetry?: () => void;
}

const untitled = { title: 'Page title', rightAction: () => {} };

/** A web page over the whole screen, below a bar whose cross leaves it. */
export function Webview(props: WebviewProps) {
  // Without a status, a missing address counts as failed. Whoever is still fetching one has to
  // pass 'loading'.
  const { navigationTopBar = untitled, webview, status = 'failed', onRetry } = props;
  const { source } = webview;
  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <PageBar
        rightIconName="icon.common.close"
        rightAccessibilityLabel={translate('CIAM.CLOSE')}
        {...navigationTopBar}
      />
      {isWebAddress(source.uri) ? (
        <OwnWebPage address={source.uri} title={navigationTopBar.title ?? ''} />
      ) : (
        <Box flex={1} padding={16}>
          <PageStatus status={status} onRetry={onRetry} />
        </Box>
      )}
    </Box>
  );
}
