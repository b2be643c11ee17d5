/*
 * Draws a ring in which each finite value above 0 gets a slice as large as its share, with an
 * optional icon in the middle. d3 first turns the values into angles, then the angles into paths.
 * Without a value to draw, one full ring in the empty-state colour is shown. The default
 * accessible name is made from all entries, even those without a slice.
 */
import { arc, pie, type PieArcDatum } from 'd3-shape';
import { StyleSheet, View } from 'react-native';
import { numberText } from '@/app/core/units';
import { Path, Svg } from '@/media/icons/Svg';
import type { ChartPieProps, PieSlice } from '../../model/ChartProps';
import { pictureOf } from '../../model/pictureOf';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';

const SIZE = 180;
const INNER_RADIUS = 70;
const OUTER_RADIUS = 90;
/**
 * This is 5 degrees in radians. With three slices the gaps take 15 of 360 degrees, so a share of
 * 62 % gets 0.62 * 345, about 214 degrees.
 */
const GAP = (5 * Math.PI) / 180;

/** A ring chart of the values' shares. */
export function ChartPie(props: ChartPieProps) {
  const { chartData = [], pieIcon } = props;
  const accessibilityLabel =
    props.accessibilityLabel ?? chartData.map(({ x, y }) => `${x ?? ''} ${numberText(y, 2)}`.trim()).join(', ');
  const { colors, borders, spacing } = useDesignSystem().semanticTkn;
  const drawn = chartData.filter(({ y }) => y > 0 && y !== Infinity);
  const slices = drawn.length > 0 ? drawn : [{ y: 1, color: colors.kuv_sem_color_statistics_general_emptyState }];

  // Without sort(null), d3 would order the slices by size instead of keeping the order of the
  // data.
  const angles = pie<PieSlice>()
    .value(({ y }) => y)
    .sort(null)
    .padAngle(slices.length > 1 ? GAP : 0);
  const ring = arc<PieArcDatum<PieSlice>>()
    .innerRadius(INNER_RADIUS)
    .outerRadius(OUTER_RADIUS)
    .cornerRadius(borders.kuv_sem_border_radius_round);

  // d3 draws around the point 0, 0, so the view box starts at -90 in both directions to put the
  // ring in its middle.
  return (
    <Box alignItems="center" justifyContent="center" padding={spacing.kuv_sem_spacing_xxxl}>
      <View {...pictureOf(accessibilityLabel)}>
        <Svg width={SIZE} height={SIZE} viewBox={`${-SIZE / 2} ${-SIZE / 2} ${SIZE} ${SIZE}`}>
          {angles(slices).map((slice) => (
            <Path key={slice.index} d={ring(slice) ?? ''} fill={slice.data.color} />
          ))}
        </Svg>
      </View>
      {pieIcon && (
        <View style={styles.icon}>
          <IconMonochrome name={pieIcon} size="lg" />
        </View>
      )}
    </Box>
  );
}

ChartPie.displayName = 'ChartPie';

/**
 * The icon's layer covers the ring, so it lets touches through.
 */
const styles = StyleSheet.create({
  icon: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
