/*
 * Draws daily air quality values as bars against the thresholds of a scale, with the selected
 * day's value and band above. The selection is controlled by the parent: a pressed bar reports its
 * id through `onPick` and comes back as `picked`. A bar has a `value`, which is shown as a number,
 * and a `load`, which sets its height and its band; the two are the same unless the data say
 * otherwise.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { dateText } from '@/app/core/dates';
import { SpokenChange } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { bandOf, scales, type AQEnums, type Band } from '../model/bands';
import { dayLabel, labelStep } from '../model/dayAxis';
import type { DayValue } from '../model/outdoorAir';
import { Dot } from './Dot';
import { GradientBar } from './GradientBar';
import { InfoHeading } from './InfoHeading';

export interface BarChartMultiRectProps {
  /**
   * Selects the thresholds, the bands, the unit's text and the gradient, so they stay consistent.
   */
  graphName: AQEnums;
  /** Oldest first. */
  datasource: readonly DayValue[];
  /**
   * Affects just the day labels: their text and how many are skipped.
   */
  choosedMonth: boolean;
  /** The bar's id from `onPick`. If it's undefined or not in the data any more, the newest bar is selected. */
  picked: string | undefined;
  onPick: (bar: string) => void;
  /** Called with the band of the selected value. */
  onPressInfo: (band: Band | undefined) => void;
}

const HEIGHT = 200;
const LABEL_HEIGHT = 24;
/**
 * 200 - 24 = 176, the height available to bars and threshold lines.
 */
const PLOT_HEIGHT = HEIGHT - LABEL_HEIGHT;
const SCALE_WIDTH = 32;
/** The chart's height relative to its highest bar. */
const HEADROOM = 1.15;

const longDay = (day: string | undefined) => dateText(day, { weekday: 'long', day: 'numeric', month: 'long' });

/** A bar chart with one bar per day, coloured by bands. The selected bar's value is shown above. */
export function BarChartMultiRect(props: BarChartMultiRectProps) {
  const { graphName, datasource, choosedMonth, picked, onPick, onPressInfo } = props;
  const { colors } = useDesignSystem().semanticTkn;
  const { thresholds } = scales[graphName];

  // `load` starts as the value, and the spread after it lets the data override that. The index
  // makes ids unique even if a day occurs twice. It also means that a bar's id changes when the
  // data shift, and the selection then falls back to the newest bar.
  const bars = datasource.map((bar, place) => ({ load: bar.value, ...bar, id: `${bar.day} ${place}` }));
  const shown = bars.find(({ id }) => id === picked) ?? bars.at(-1);
  // Compared with undefined, because a load of 0 is a real value with a band. With no data,
  // `shown` is undefined and so is the band.
  const band = shown?.load === undefined ? undefined : bandOf(graphName, shown.load);
  const shownValue = numberText(shown?.value, 0);
  // The second threshold is the minimum for the scale, so low values look low instead of filling
  // the chart. If that threshold were 100 and the highest load 80, `top` would be 115; with a
  // highest load of 200 it would be 230. Missing loads count as 0.
  const top = HEADROOM * Math.max(thresholds[1], ...bars.map(({ load = 0 }) => load));
  // Negative values get no height. With a `top` of 115, a load of 80 is 80 / 115 × 176 ≈ 122 high.
  // The highest bar can't exceed 176 / 1.15 ≈ 153.
  const heightOf = (value: number) => (Math.max(0, value) / top) * PLOT_HEIGHT;
  // The scale's numbers would contradict bars that are higher than their values.
  const isNumbered = bars.every(({ value, load }) => value === load);

  // Threshold lines are raised by `LABEL_HEIGHT`, as the day labels take up the bottom of the
  // chart. Labels are counted from the right, so the newest bar always has one: with 7 bars and a
  // step of 2, the places 6, 4, 2 and 0 are labelled.
  return (
    <Box gap={12} testID={`chart-${graphName}`}>
      <InfoHeading title={longDay(shown?.day)} onPressInfo={() => onPressInfo(band)} />
      <SpokenChange text={[shownValue, band && translate(band.title)].filter(Boolean).join(', ')} style={styles.value}>
        <Typography variant="title_md" testID="chart-value">
          {shownValue}
        </Typography>
        <Box flexGrow={1}>
          <Remark>{translate(`AP.AIR_QUALITY.${graphName}_UNIT`)}</Remark>
        </Box>
        {band && <Dot color={band.color} />}
        {band && <Typography variant="body_md_bold">{translate(band.title)}</Typography>}
      </SpokenChange>
      <View style={styles.chart}>
        {thresholds
          .filter((threshold) => threshold < top)
          .map((threshold) => (
            <View key={threshold} aria-hidden style={[styles.line, { bottom: LABEL_HEIGHT + heightOf(threshold) }]}>
              {isNumbered && <Remark>{String(threshold)}</Remark>}
              <Divider />
            </View>
          ))}
        {bars.map(({ id, day, value, load = 0 }, place) => (
          // Not a `CustomPressable`, as its larger touch area would overlap the neighbouring bars of a month.
          <Pressable
            key={id}
            role="button"
            aria-label={`${longDay(day)}: ${numberText(value, 0)}`}
            onPress={() => onPick(id)}
            style={styles.column}
          >
            <View
              style={[styles.place, id === shown?.id && { backgroundColor: colors.kuv_sem_color_stateLayer_neutral }]}
            >
              <View style={[styles.bar, { height: heightOf(load) }]}>
                <GradientBar kind={graphName} value={load} />
              </View>
            </View>
            <View style={styles.label}>
              {(bars.length - 1 - place) % labelStep(choosedMonth) === 0 && (
                <Remark textAlign="center" numberOfLines={1}>
                  {dayLabel(day, choosedMonth)}
                </Remark>
              )}
            </View>
          </Pressable>
        ))}
      </View>
    </Box>
  );
}

/**
 * Shared by the bar and the highlight behind it, so their corners match.
 */
const rounded = { borderTopLeftRadius: 6, borderTopRightRadius: 6 };

/**
 * `minWidth: 0` lets the columns of a month become narrower than their content. The labels are 44
 * wide and may stick out over neighbouring columns, so they ignore touches. The bar hides its
 * overflow to clip the gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  value: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  chart: { height: HEIGHT, flexDirection: 'row', paddingStart: SCALE_WIDTH },
  line: { position: 'absolute', left: 0, right: 0 },
  column: { flex: 1, minWidth: 0, alignItems: 'center' },
  place: { ...rounded, width: '100%', height: PLOT_HEIGHT, alignItems: 'center', justifyContent: 'flex-end' },
  bar: { ...rounded, width: '64%', maxWidth: 32, overflow: 'hidden' },
  label: { width: 44, height: LABEL_HEIGHT, justifyContent: 'flex-end', pointerEvents: 'none' },
});
