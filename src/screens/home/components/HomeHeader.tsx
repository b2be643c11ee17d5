/*
 * Top of the home screen: the title with the discover and profile buttons, and below them the
 * demo's note while demo mode is on. The title takes the free width, which pushes the buttons to
 * the end of the row. The demo flag is the only state read here.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { demoSlice } from '@/appliances/state/demoSlice';
import { DiscoverButton } from '@/screens/content/discover/components/DiscoverButton';
import { DemoNote } from './DemoNote';
import { ProfileButton } from './ProfileButton';

export function HomeHeader() {
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  return (
    <Box gap={12} paddingTop={16} paddingBottom={8}>
      <Box flexDirection="row" alignItems="center" gap={8} minHeight={44}>
        <Typography variant="title_lg" headingLevel={1} style={{ flex: 1 }}>
          {translate('MY_APPLIANCES.DASHBOARD.TITLE')}
        </Typography>
        <DiscoverButton />
        <ProfileButton />
      </Box>
      {isDemoMode && <DemoNote />}
    </Box>
  );
}
