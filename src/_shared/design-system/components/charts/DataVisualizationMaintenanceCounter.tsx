/*
 * Draws a row with a state icon and up to three lines of text beside it. While loading, a skeleton
 * takes its place and, of the other properties, only the accessible label is used. The whole row
 * is one element for screen readers and for presses.
 */
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import type { IconStateVariant } from '../../model/iconStyles';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconState } from '../icon/IconState';
import { Remark } from '../Remark';
import { Typography } from '../Typography';
import { MaintenanceCounterSkeleton } from './MaintenanceCounterSkeleton';

/**
 * Everything is optional, since a loading counter needs no texts; empty or missing texts are left
 * out of the row.
 */
export interface MaintenanceCounterProps {
  /** What has to be done, such as "Clean the filter". */
  title?: string;
  /** The figure, such as "12 cycles left". */
  data?: string;
  description?: string;
  iconMonochromeName?: IconMonochromeName;
  /** How urgent it is. */
  variant?: IconStateVariant;
  onPress?: () => void;
  isLoading?: boolean;
  /**
   * Used for the skeleton as well as the finished row. Unlike in DataVisualizationDataCounter, no
   * label is made from the texts when it's missing.
   */
  accessibilityLabel?: string;
}

/** How long it is until an appliance needs care. */
export function DataVisualizationMaintenanceCounter(props: MaintenanceCounterProps) {
  const {
    title,
    data,
    description,
    iconMonochromeName,
    variant,
    onPress,
    accessibilityLabel,
    isLoading = false,
  } = props;
  const { spacing } = useDesignSystem().semanticTkn;
  // Comes after useDesignSystem, so that the order of hooks stays the same when loading ends.
  if (isLoading) return <MaintenanceCounterSkeleton accessibilityLabel={accessibilityLabel} />;
  return (
    <Box
      flexDirection="row"
      gap={spacing.kuv_sem_spacing_lg}
      padding={spacing.kuv_sem_spacing_lg}
      borderRadiusKey="kuv_sem_border_radius_md"
      backgroundColorKey="kuv_sem_color_surface_containerLow"
      accessible
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
    >
      <IconState name={iconMonochromeName} variant={variant} />
      <Box flex={1}>
        {!!title && <Remark>{title}</Remark>}
        {!!data && <Typography variant="body_lg_bold">{data}</Typography>}
        {!!description && <Typography variant="body_sm_regular">{description}</Typography>}
      </Box>
    </Box>
  );
}

DataVisualizationMaintenanceCounter.displayName = 'DataVisualization.MaintenanceCounter';
// Set on the function itself, so a wrapper such as memo doesn't carry it over.
DataVisualizationMaintenanceCounter.isDashboardBlockComponent = true;
