/*
 * Shows a title above a horizontally scrolling row of icons with texts. Unlike the card carousel
 * it is a plain ScrollView, which renders its entries at once, so their number is capped.
 */
import { ScrollView } from 'react-native';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Typography } from '../Typography';

interface DataCarouselProps {
  /**
   * Also names the scrolling row for screen readers.
   */
  title: string;
  /**
   * The order is kept and entries after the 24th are dropped without notice: 30 entries show the
   * first 24.
   */
  data: readonly { icon: IconMonochromeName; text: string }[];
}

/** The hours of a day. */
const MOST_ENTRIES = 24;

/** A panel with a row of values, such as the weather by the hour. */
export function DataCarousel({ title, data }: DataCarouselProps) {
  const { borders, sizes, spacing } = useDesignSystem().semanticTkn;
  // The panel aligns its children to the start, so without the width of 100% the row would not be
  // stretched to the panel. The tabIndex lets the keyboard focus the row and scroll it, since its
  // entries cannot be focused themselves.
  return (
    <Box
      minWidth={sizes.kuv_sem_size_328}
      alignItems="flex-start"
      gap={spacing.kuv_sem_spacing_lg}
      padding={spacing.kuv_sem_spacing_lg}
      borderRadius={borders.kuv_sem_border_radius_md}
      backgroundColorKey="kuv_sem_color_surface_containerLow"
    >
      <Typography variant="body_md_bold">{title}</Typography>
      <ScrollView
        horizontal
        tabIndex={0}
        accessibilityLabel={title}
        showsHorizontalScrollIndicator={false}
        style={{ width: '100%' }}
        contentContainerStyle={{ gap: spacing.kuv_sem_spacing_xl }}
      >
        {data.slice(0, MOST_ENTRIES).map(({ icon, text }, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- values repeat; each is its place
          <Box key={index} alignItems="center">
            <IconMonochrome name={icon} size="md" colorKey="kuv_sem_color_onSurface_primary" />
            <Typography variant="body_sm_regular">{text}</Typography>
          </Box>
        ))}
      </ScrollView>
    </Box>
  );
}

DataCarousel.displayName = 'DataCarousel';
