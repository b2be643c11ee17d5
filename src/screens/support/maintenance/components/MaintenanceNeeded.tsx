/*
 * Draws a danger sign and a short text, both in the error colour. It has no condition of its own:
 * the gauge and cycle cards render it when no programs are left.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

export function MaintenanceNeeded() {
  return (
    <Box flexDirection="row" alignItems="center" gap={6}>
      <IconMonochrome name="icon.cross.danger" colorKey="kuv_sem_color_state_error" />
      <Typography variant="body_md_bold" colorKey="kuv_sem_color_state_error" numberOfLines={1}>
        {translate('WASHING_CMD&CTRL.MAINTENANCE_NEEDED')}
      </Typography>
    </Box>
  );
}
