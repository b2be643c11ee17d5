/*
 * Draws a card with an optional head and either a curve or a text for the case without data. The
 * curve's code is imported dynamically through `lazyPart`, apart from the card itself, and
 * receives all the props unchanged.
 */
import { StyleSheet, Text, View } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { colors, families, globalStyle, sizes } from '@/_shared/design-system/model/legacyTheme';
import type { StatisticsChartProps } from './StatisticsChartProps';

/**
 * The placeholder reserves a height of 220 until the curve is there. It may use `styles`, declared
 * further down, because the function runs at rendering and not while the module loads.
 */
const Curve = lazyPart<StatisticsChartProps>(
  'StatisticsChart',
  async () => (await import('./StatisticsCurve')).StatisticsCurve,
  () => <View style={styles.room} />,
);

/** A card with the course of a value. */
export function StatisticsChart(props: StatisticsChartProps) {
  // The default covers undefined but not null, which would fail at `data.length`.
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
      {data.length > 0 ? <Curve {...props} /> : <Text style={styles.empty}>{emptyText}</Text>}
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
  empty: { flexShrink: 1, fontFamily: families.regular, fontSize: sizes.small, color: colors.mineShaft },
});
