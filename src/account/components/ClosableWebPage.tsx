/*
 * Fills the screen with a web page, a strip for the caller's content beneath it and a closing
 * cross above its top right corner. The cross comes after the web page in the tree, which is what
 * draws it on top. Pressing it goes back in the app's navigation, not in the web page's history.
 */
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { OwnWebPage } from './OwnWebPage';

interface ClosableWebPageProps {
  address: string;
  title: string;
  closeTestID?: string;
  /** Below the web page. */
  children: ReactNode;
}

/** A web page over the whole screen, with a cross that lies on it. */
export function ClosableWebPage({ address, title, closeTestID, children }: ClosableWebPageProps) {
  // The top inset is used twice because an absolute position ignores the parent's padding. With an
  // inset of 47 the web page starts at 47 and the cross at 63.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Box flex={1} paddingTop={top} backgroundColorKey="kuv_sem_color_surface_containerLow">
      <OwnWebPage address={address} title={title} />
      <Box position="absolute" top={top + 16} right={16}>
        <IconButton
          iconMonochromeName="icon.common.close"
          accessibilityLabel={translate('CIAM.CLOSE')}
          variant="secondary"
          onPress={NavigationService.goBack}
          testID={closeTestID}
        />
      </Box>
      <Box alignItems="center" padding={16} paddingBottom={bottom + 16}>
        {children}
      </Box>
    </Box>
  );
}
