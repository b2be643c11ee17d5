/*
 * Shows a maintenance task as a row: texts with an optional badge on the left, a chevron on the
 * right if it can be pressed. Width is settled first, since the skeleton and the card both need
 * it. The loading state is borrowed from EditorialSkeleton, without its picture.
 */
import type { BadgeStateProps } from '../badges/BadgeState';
import { Badges } from '../badges/Badges';
import { Box, type BoxProps } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { ItemCore } from '../lists/ItemCore';
import { CardFrame } from './CardFrame';
import { EditorialSkeleton } from './EditorialSkeleton';

interface MaintenanceCardProps {
  title: string;
  description?: string;
  /** How urgent it is. */
  badge?: BadgeStateProps;
  size?: 'small';
  width?: BoxProps['width'];
  onPress?: () => void;
  isLoading?: boolean;
}

/** A part to clean or refill. */
export function MaintenanceCard({
  title,
  description,
  badge,
  size,
  onPress,
  isLoading,
  ...rest
}: MaintenanceCardProps) {
  const { maintenanceCard } = useDesignSystem().componentTkn;
  // A given width takes precedence, then small yields 87.5%, else the card fills its parent.
  const width = rest.width ?? (size === 'small' ? '87.5%' : '100%');
  // Both text lines are drawn whether or not a description is known yet.
  if (isLoading) return <EditorialSkeleton width={width} title description />;
  // The text column has flex 1, so it takes the free space and keeps the chevron at the edge. The
  // same gap token separates the column from the chevron and the texts from the badge.
  return (
    <CardFrame
      width={width}
      flexDirection="row"
      alignItems="center"
      gap={maintenanceCard.kuv_comp_MaintenanceCard_gap}
      padding={maintenanceCard.kuv_comp_MaintenanceCard_padding}
      borderRadius={maintenanceCard.kuv_comp_MaintenanceCard_cornerRadius}
      onPress={onPress}
    >
      <Box flex={1} gap={maintenanceCard.kuv_comp_MaintenanceCard_gap}>
        <ItemCore title={title} description={description} />
        {badge && <Badges.State {...badge} />}
      </Box>
      {onPress && <IconMonochrome name="icon.common.chevron-right" colorKey="kuv_sem_color_onSurface_secondary" />}
    </CardFrame>
  );
}

MaintenanceCard.displayName = 'Cards.Maintenance';
