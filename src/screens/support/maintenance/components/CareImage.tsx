/*
 * Draws the sign of a care in the error colour when it is due, otherwise in the accent colour.
 * Spray arms have a component of their own that takes the colour directly; the other icons are
 * laid on a coloured disc.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import type { Care } from '../model/MaintenanceSection';
import { SprayArmsIcon } from './SprayArmsIcon';

/**
 * Shared by both forms, so images line up from card to card.
 */
const SIZE = 48;

/** A white sign on a disc, which turns red when the care is due. */
export function CareImage({ icon, isDue }: { icon: Care['icon']; isDue: boolean }) {
  const { colors } = useDesignSystem().semanticTkn;
  const color = isDue ? colors.kuv_sem_color_state_error : colors.kuv_sem_color_accent_primary;
  if (icon === 'sprayArms') return <SprayArmsIcon width={SIZE} height={SIZE} color={color} />;
  return (
    <Box
      width={SIZE}
      height={SIZE}
      borderRadius={SIZE / 2}
      backgroundColor={color}
      alignItems="center"
      justifyContent="center"
    >
      <IconMonochrome name={icon} color={colors.kuv_sem_color_surface_containerLow} />
    </Box>
  );
}
