import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import {
  NavigationTopBar,
  type NavigationTopBarProps,
} from '@/_shared/design-system/components/navigation/NavigationTopBar';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { translate } from '@/app/core/translate';
import { isWebAddress } from '@/platform/web-page/types';
import { OwnWebPage } from './OwnWebPage';

interface WebviewProps {
  navigationTopBar?: NavigationTopBarProps;
  webview: { source: { uri: string } };
}

const untitled = { title: 'Page title', rightAction: () => {} };

/** A web page over the whole screen, below a bar whose cross leaves it. */
export function Webview({ navigationTopBar = untitled, webview: { source } }: WebviewProps) {
  const { top } = useSafeAreaInsets();
  return (
    <Box flex={1} paddingTop={top} backgroundColorKey="kuv_sem_color_surface_low">
      <NavigationTopBar
        rightIconName="icon.common.close"
        rightAccessibilityLabel={translate('CIAM.CLOSE')}
        {...navigationTopBar}
      />
      {isWebAddress(source.uri) ? (
        <OwnWebPage address={source.uri} title={navigationTopBar.title ?? ''} />
      ) : (
        <PageStatus status="failed" />
      )}
    </Box>
  );
}
