/*
 * Draws the temperatures of a cooking as an SVG chart with hand-computed scales. The degrees of
 * the points and the goal set the vertical range, and the largest x sets the horizontal one. The
 * helpers `left` and `top` turn these into pixels, which the grid, the curve and the marks share.
 * Nothing is drawn until the layout has reported a width.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Line, Path, Text } from 'react-native-svg';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import { tightTemperature, type ChartPoint } from '../model/cookingReport';
import type { TempScale } from '../model/Probe';

interface TemperatureCurveProps {
  points: readonly ChartPoint[];
  /**
   * Compared directly with the y of the points, so both have to be in the same unit. `scale`
   * affects the printed labels, not the positions.
   */
  goal: number;
  scale: TempScale;
}

const HEIGHT = 220;
/**
 * Space around the plot: the degree labels stand in the left margin, the start and end texts in
 * the bottom one.
 */
const ROOM = { left: 46, right: 12, top: 12, bottom: 26 };
const GRID_DEGREES = 20;

/**
 * Later marks are painted over earlier ones, so the radii shrink from 8 to 4. If peak and end fall
 * on the same point, the smaller circle stays visible inside the larger.
 */
const marks = [
  { flag: 'isTargetTemp', label: 'PROBE.STATUS.REACHED', color: colors.lightishGreen, radius: 8 },
  { flag: 'isPeakTemp', label: 'PROBE.REPORT.PEAK', color: colors.orangeRed, radius: 6 },
  { flag: 'isEndTemp', label: 'PROBE.REPORT.END', color: colors.veniceBlu, radius: 4 },
] as const;

const label = { fontSize: 11, fontFamily: families.regular, fill: colors.doveGrey };

/** The temperature curve of a cooking, with the target as a dashed line. The marked points are listed below it. */
export function TemperatureCurve({ points, goal, scale }: TemperatureCurveProps) {
  // Stays 0 until the first onLayout, which keeps the chart from being drawn with a negative plot
  // width.
  const [width, setWidth] = useState(0);
  const degrees = [goal, ...points.map(({ y }) => y)];
  // Rounds down to a grid line, so 22 degrees give 20 and -5 give -20.
  const low = Math.floor(Math.min(...degrees) / GRID_DEGREES) * GRID_DEGREES;
  // One step above the rounded maximum: 63 gives 80, and exactly 60 also gives 80. This leaves
  // room above the curve and keeps `high` greater than `low`, so `top` never divides by zero.
  const high = (Math.floor(Math.max(...degrees) / GRID_DEGREES) + 1) * GRID_DEGREES;
  // Includes both ends, hence the + 1: from 20 to 80 there are four lines, at 20, 40, 60 and 80.
  const grid = Array.from({ length: (high - low) / GRID_DEGREES + 1 }, (_, line) => low + line * GRID_DEGREES);
  // Sorts a copy, as sort works in place and the points belong to the caller.
  const ordered = [...points].sort((one, other) => one.x - other.x);
  const last = ordered.at(-1);
  const right = width - ROOM.right;
  // An x of 0 lies on the left margin and the last x on `right`. The fallback to 1 avoids 0 / 0
  // when the single point is at 0.
  const left = (x: number) => ROOM.left + (x / (last?.x || 1)) * (right - ROOM.left);
  // SVG counts y downwards, so the highest degree gets the smallest value. Between 20 and 80 the
  // plot runs from 194 up to 12, and 50 degrees land at 103.
  const top = (y: number) => ROOM.top + ((high - y) / (high - low)) * (HEIGHT - ROOM.top - ROOM.bottom);
  const across = (y: number) => ({ x1: ROOM.left, x2: right, y1: top(y), y2: top(y) });
  const curve = `M${ordered.map(({ x, y }) => `${left(x)} ${top(y)}`).join('L')}`;
  // Takes the first point with each flag and drops marks without one, so the circles and the list
  // below show the same entries.
  const marked = marks.flatMap((mark) => {
    const point = points.find((each) => each[mark.flag]);
    return point ? { ...mark, ...point } : [];
  });

  return (
    <Box
      gap={8}
      padding={16}
      borderRadiusKey="kuv_sem_border_radius_lg"
      backgroundColorKey="kuv_sem_color_surface_containerLow"
    >
      <View
        role="img"
        accessibilityLabel={translate('PROBE.REPORT.CURVE')}
        style={{ height: HEIGHT }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {width > 0 && (
          <Svg width={width} height={HEIGHT}>
            {grid.map((y) => (
              <Fragment key={y}>
                <Line {...across(y)} stroke={colors.disabled} />
                <Text {...label} x={ROOM.left - 8} y={top(y) + 4} textAnchor="end">
                  {tightTemperature(y, scale)}
                </Text>
              </Fragment>
            ))}
            <Line {...across(goal)} stroke={colors.lightishGreen} strokeWidth={1.5} strokeDasharray={[5, 4]} />
            <Path d={curve} fill="none" stroke={colors.veniceBlu} strokeWidth={2.5} strokeLinejoin="round" />
            {marked.map(({ flag, x, y, radius, color }) => (
              <Circle key={flag} cx={left(x)} cy={top(y)} r={radius} fill={color} stroke={colors.solidWhite} />
            ))}
            <Text {...label} x={ROOM.left} y={HEIGHT - 6}>
              {translate('PROBE.STARTED')}
            </Text>
            <Text {...label} x={right} y={HEIGHT - 6} textAnchor="end">
              {last?.time}
            </Text>
          </Svg>
        )}
      </View>
      {marked.map((mark) => (
        <Box key={mark.flag} flexDirection="row" alignItems="center" gap={8}>
          <Box width={10} height={10} borderRadius={5} backgroundColor={mark.color} />
          <Box flex={1}>
            <Typography variant="body_sm_regular">{translate(mark.label)}</Typography>
          </Box>
          <Typography variant="body_sm_bold">{`${tightTemperature(mark.y, scale)} · ${mark.time}`}</Typography>
        </Box>
      ))}
    </Box>
  );
}
