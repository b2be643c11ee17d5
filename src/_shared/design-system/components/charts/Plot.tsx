import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/media/icons/Svg';
import { withoutCrowding, type AxisLabel } from '../../model/axisLabels';
import { pictureOf } from '../../model/pictureOf';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { useFont } from '../useFont';

interface PlotProps {
  /** Evenly spaced, the lowest first. */
  yLabels: readonly string[];
  xLabels: readonly AxisLabel[];
  /** Keeps the first and the last label within the width of the axis. */
  labelsStayInside?: boolean;
  accessibilityLabel: string;
  /** Renders the content of the drawing area, whose size is given in points. */
  children: (width: number, height: number) => ReactNode;
  /** Rendered on top of the drawing area. */
  renderOver?: (width: number, height: number) => ReactNode;
}

const HEIGHT = 180;

/** The axes of a chart with their grid lines and labels. Time runs from left to right in every language. */
export function Plot({
  yLabels,
  xLabels,
  labelsStayInside = false,
  accessibilityLabel,
  children,
  renderOver,
}: PlotProps) {
  const { colors, spacing } = useDesignSystem().semanticTkn;
  const { fontSize, lineHeight } = useFont({ variant: 'body_xs_regular' });
  const [width, setWidth] = useState(0);
  const heightOf = (index: number) => (index / Math.max(1, yLabels.length - 1)) * HEIGHT;
  const color = colors.kuv_sem_color_onSurface_secondary;

  return (
    <View
      {...pictureOf(accessibilityLabel)}
      style={[styles.plot, { direction: 'ltr', gap: spacing.kuv_sem_spacing_sm, paddingTop: lineHeight / 2 }]}
    >
      {/* The labels are vertically centred on the grid lines. */}
      <View style={[styles.yLabels, { height: HEIGHT + lineHeight, marginTop: -lineHeight / 2 }]}>
        {yLabels.map((text) => (
          <Typography key={text} variant="body_xs_regular" color={color} textAlign="right">
            {text}
          </Typography>
        ))}
      </View>
      <View style={styles.canvas} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
        <Svg width={width} height={HEIGHT}>
          {yLabels.map((text, index) => (
            <Path
              key={text}
              d={`M0 ${HEIGHT - heightOf(index)}h${width}`}
              stroke={colors.kuv_sem_color_stroke_divider_primary}
            />
          ))}
          {width > 0 && children(width, HEIGHT)}
        </Svg>
        {renderOver && width > 0 && (
          <View style={[styles.over, { width, height: HEIGHT }]}>{renderOver(width, HEIGHT)}</View>
        )}
        <View style={{ height: xLabels.length > 0 ? lineHeight + spacing.kuv_sem_spacing_xxs : lineHeight / 2 }}>
          {width > 0 &&
            withoutCrowding(xLabels, width, fontSize).map(({ text, at }) => (
              <View
                key={at}
                style={[
                  styles.xLabel,
                  { left: at * width, transform: [{ translateX: labelsStayInside ? `${-100 * at}%` : '-50%' }] },
                ]}
              >
                <Typography variant="body_xs_regular" color={color} numberOfLines={1}>
                  {text}
                </Typography>
              </View>
            ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  plot: { flexDirection: 'row', width: '100%' },
  yLabels: { flexDirection: 'column-reverse', justifyContent: 'space-between' },
  canvas: { flex: 1 },
  over: { position: 'absolute', top: 0, left: 0 },
  xLabel: { position: 'absolute', bottom: 0 },
});
