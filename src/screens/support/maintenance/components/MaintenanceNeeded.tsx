import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

export function MaintenanceNeeded() {
  const color = useDesignSystem().semanticTkn.colors.kuv_sem_color_state_error;
  return (
    <Box flexDirection="row" alignItems="center" gap={6}>
      <IconMonochrome name="icon.cross.danger" size="sm" color={color} />
      <Typography variant="body_md_bold" color={color} numberOfLines={1}>
        {translate('WASHING_CMD&CTRL.MAINTENANCE_NEEDED')}
      </Typography>
    </Box>
  );
}
