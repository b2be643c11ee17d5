/*
 * Turns bars into labelled columns and draws each as a rounded path inside a plot. The values
 * determine the axis, and the axis in turn gives the share of the height that a bar takes up. If
 * every value is 0, a substitute axis and a text laid over the plot take the place of the data.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Plot } from '@/_shared/design-system/components/charts/Plot';
import { Typography } from '@/_shared/design-system/components/Typography';
import { barPath } from '@/_shared/design-system/model/barPath';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { valueAxis } from '@/_shared/design-system/model/valueAxis';
import { translate } from '@/app/core/translate';
import { Path } from '@/media/icons/Svg';
import { FridgeDoorPeriods, getBarParams, getInitials } from './model/barChartUtils';
import type { Bar } from './model/doorOpenings';

const WIDTH = 22;
const RADIUS = 10;
/**
 * The value the axis is built from when there are no openings to scale it by.
 */
const EMPTY_AXIS = 50;

/** Any year that starts with a Monday would do. */
const dayOf = (x: number, period: FridgeDoorPeriods) =>
  period === FridgeDoorPeriods.WEEK ? new Date(2024, 0, x) : new Date(2024, x);

const nothing = () => (
  <Box flex={1} alignItems="center" justifyContent="center" padding={16}>
    <Box padding={8} backgroundColor={colors.solidWhite}>
      <Typography variant="body_md_bold" textAlign="center">
        {translate('REF.STATISTICS.EMPTY_GRAPH_TITLE')}
      </Typography>
      <Typography variant="body_sm_regular" textAlign="center">
        {translate('REF.STATISTICS.EMPTY_GRAPH_DESCRIPTION')}
      </Typography>
    </Box>
  </Box>
);

/** A bar chart of the door openings. Without data only the axes and a text are shown. */
export function BarChartGradient({ bars, period }: { bars: readonly Bar[]; period: FridgeDoorPeriods }) {
  // Also true for an empty array, which `every` accepts.
  const isEmpty = bars.every(({ y }) => y === 0);
  const { labels, shareOf } = valueAxis(isEmpty ? [EMPTY_AXIS] : bars.map(({ y }) => y));
  // `at` is the column's centre as a share of the width: with 7 bars the first lies at 0.5 / 7,
  // which is 25 on a plot 350 wide.
  const columns = bars.map(({ x, y }, index) => ({
    y,
    text: getInitials(dayOf(x, period), period),
    at: (index + 0.5) / bars.length,
  }));
  // Paths carry no text for a screen reader, so the columns are read out as one list such as "Mon:
  // 10, Tue: 0".
  const spoken = isEmpty
    ? translate('REF.STATISTICS.EMPTY_GRAPH_TITLE')
    : columns.map(({ text, y }) => `${text}: ${y}`).join(', ');

  return (
    <Plot yLabels={labels} xLabels={columns} accessibilityLabel={spoken} renderOver={isEmpty ? nothing : undefined}>
      {(width, height) =>
        columns.map(({ y, at }) => {
          // Doubled because `getBarParams` halves the result again. The sign must survive, as the
          // top is calculated from the negated value. With a height of 100 and a share of 0.4, the
          // bar is 40 high and starts at -40, thus at 60 from the top.
          const scale = (value: number) => 2 * height * Math.sign(value) * shareOf(Math.abs(value));
          const { barHeight, barY } = getBarParams(y, false, scale);
          // The radius can't exceed the bar's height, or the corners of a low bar would be taller
          // than the bar itself.
          const outline = barPath(at * width - WIDTH / 2, WIDTH, height + barY, height, Math.min(RADIUS, barHeight));
          return <Path key={at} d={outline} fill={colors.azure} />;
        })
      }
    </Plot>
  );
}
