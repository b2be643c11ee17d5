/*
 * A right-aligned link that opens one of two detail screens. It navigates to the dashboard's tab
 * route and passes the screen as a nested target.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';

export const DetailsLink = ({ screen }: { screen: 'AirTracking' | 'AQIParameters' }) => (
  <Box alignItems="flex-end">
    <Button.Link
      label={translate('GLOBALS.GENERAL.DETAILS')}
      onPress={() => NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen })}
    />
  </Box>
);
