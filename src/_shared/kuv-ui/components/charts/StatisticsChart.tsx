/*
 * Frames a chart in a card with an optional head, and decides whether there is anything to plot.
 * The curve is imported dynamically, apart from the card, and gets all props unchanged. One finite
 * value is enough to show it, because the curve itself drops the others; an empty list, or one
 * with only NaN or infinite values, leads to the empty text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EmptyChart } from '@/_shared/design-system/components/charts/EmptyChart';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { globalStyle } from '@/_shared/design-system/model/legacyTheme';
import type { StatisticsChartProps } from './StatisticsChartProps';

/**
 * The empty view has a fixed height of 220, set in `room` below.
 */
const Curve = lazyPart<StatisticsChartProps>(
  'StatisticsChart',
  async () => (await import('./StatisticsCurve')).StatisticsCurve,
  () => <View style={styles.room} />,
);

/** A card with the course of a value. */
export function StatisticsChart(props: StatisticsChartProps) {
  const { title, buttons, data = [], emptyText } = props;
  return (
    <View style={styles.card}>
      {(title || buttons) && (
        <View style={styles.head}>
          <Text accessibilityRole="header" style={[globalStyle.sectionTitle, styles.title]}>
            {title}
          </Text>
          {buttons}
        </View>
      )}
      {data.some(({ value }) => Number.isFinite(value)) ? <Curve {...props} /> : <EmptyChart text={emptyText} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 16,
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.solidWhite,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  room: { height: 220 },
});
