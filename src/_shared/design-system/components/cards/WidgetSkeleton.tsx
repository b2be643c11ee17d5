/*
 * Draws the placeholder that WidgetCard shows while it loads: a round block at the right for the
 * icon and a bar across the full width for the title, in a frame with the card's default width,
 * minimum height, padding and corner radius.
 */
import { Box, type BoxProps } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { SkeletonBlock } from '../layout/SkeletonBlock';
import { SkeletonFrame } from '../layout/SkeletonFrame';

interface WidgetSkeletonProps {
  width?: BoxProps['width'];
  /**
   * WidgetCard passes only the width, so the frame gets undefined for this and for the label
   * there.
   */
  accessible?: boolean;
  accessibilityLabel?: string;
}

export function WidgetSkeleton({ width, accessible, accessibilityLabel }: WidgetSkeletonProps) {
  const { borders, icons, sizes, spacing } = useDesignSystem().semanticTkn;
  return (
    <SkeletonFrame
      width={width ?? sizes.kuv_sem_size_164}
      minHeight={sizes.kuv_sem_size_104}
      padding={spacing.kuv_sem_spacing_lg}
      borderRadius={borders.kuv_sem_border_radius_md}
      accessible={accessible}
      accessibilityLabel={accessibilityLabel}
    >
      <Box flexDirection="row" justifyContent="flex-end">
        <SkeletonBlock
          width={icons.kuv_sem_icon_lg}
          height={icons.kuv_sem_icon_lg}
          borderRadius={borders.kuv_sem_border_radius_round}
        />
      </Box>
      <SkeletonBlock
        marginTop={spacing.kuv_sem_spacing_lg}
        width="100%"
        height={20}
        borderRadius={borders.kuv_sem_border_radius_lg}
      />
    </SkeletonFrame>
  );
}

WidgetSkeleton.displayName = 'Skeleton';
