/*
 * Draws a tile with one figure, its title and, if given, an illustration and a description. Screen
 * readers get the tile as one element, whose default label joins the texts, so a text that is cut
 * off on the screen is still read in full.
 */
import type { IllustrationName } from '@/media/icons/model/illustrations';
import { Box } from '../Box';
import { useHalfPage } from '../cards/useHalfPage';
import { useDesignSystem } from '../DesignSystemProvider';
import { Illustration } from '../icon/Illustration';
import { Typography } from '../Typography';

export interface DataCounterProps {
  /** The figure, with its unit. */
  data: string;
  /** What it measures. */
  title: string;
  illustration?: IllustrationName;
  description?: string;
  accessibilityLabel?: string;
}

/** One figure. */
export function DataVisualizationDataCounter(props: DataCounterProps) {
  const { data, title, illustration, description } = props;
  // The full stop separates the title from the description: "21°" and "Outside" give "21°
  // Outside." and a trailing space.
  const accessibilityLabel = props.accessibilityLabel ?? `${data} ${title}. ${description ?? ''}`;
  const { sizes, spacing } = useDesignSystem().semanticTkn;
  // The minimum width gives way on narrow windows, so that two tiles still fit side by side: with
  // a window of 320 and a margin of 16, half a page is (320 - 48) / 2 = 136. useHalfPage is a
  // hook, so no early return may come before it.
  return (
    <Box
      minWidth={Math.min(sizes.kuv_sem_size_156, useHalfPage())}
      padding={spacing.kuv_sem_spacing_lg}
      borderRadiusKey="kuv_sem_border_radius_md"
      backgroundColorKey="kuv_sem_color_surface_containerLow"
      accessible
      accessibilityRole="summary"
      accessibilityLabel={accessibilityLabel}
    >
      {illustration && <Illustration name={illustration} />}
      <Typography variant="body_xl_bold" numberOfLines={1}>
        {data}
      </Typography>
      <Typography variant="body_md_bold" numberOfLines={1}>
        {title}
      </Typography>
      {!!description && (
        <Typography variant="body_xs_regular" numberOfLines={2}>
          {description}
        </Typography>
      )}
    </Box>
  );
}

DataVisualizationDataCounter.displayName = 'DataVisualization.DataCounter';
DataVisualizationDataCounter.isDashboardBlockComponent = true;
