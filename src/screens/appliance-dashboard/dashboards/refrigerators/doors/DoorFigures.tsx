/*
 * Shows figures that were calculated elsewhere: a row of totals, a comparison with the previous
 * period and a coloured grade. The components hold no state; they only choose texts, icons and
 * colours by the values they are given. Each block is one accessible element or a row of them, so
 * a screen reader reads a figure together with its label.
 */
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { numberText, withUnit } from '@/app/core/units';
import type { FridgeDoorPeriods } from './model/barChartUtils';
import { comparisonOf, type Summary } from './model/doorOpenings';
import { TranslateKeysString, type Grade } from './model/doorRating';

/**
 * The key in the summary, the label and the share of the row's width. The shares add up to 5, so
 * the average gets two fifths for its longer label. `as const` keeps the keys literal, which
 * `summary[figure]` needs for its type.
 */
const columns = [
  ['average', 'REF.STATISTICS.AVERAGE_OPEN', 2],
  ['lowest', 'REF.STATISTICS.LOWEST', 1],
  ['highest', 'REF.STATISTICS.HIGHEST', 1],
  ['total', 'REF.STATISTICS.TOTAL', 1],
] as const;

/**
 * Without openings the summary holds just a total of 0, so the other three figures reach
 * `numberText` as undefined.
 */
export const DoorSummary = ({ summary }: { summary: Summary }) => (
  <CardFrame padding={16} borderRadiusKey="kuv_sem_border_radius_lg" style={styles.summary}>
    {columns.map(([figure, label, flex]) => (
      <View key={figure} accessible style={{ flex }} testID={`doors-${figure}`}>
        <Typography variant="title_xs">{numberText(summary[figure])}</Typography>
        <Typography variant="body_sm_regular">{translate(label)}</Typography>
      </View>
    ))}
  </CardFrame>
);

/**
 * Both totals must be counted over the same doors and the same number of days to be comparable;
 * the caller sees to that.
 */
interface ComparisonProps {
  total: number;
  previous: number;
  period: FridgeDoorPeriods;
}

export function DoorComparison({ total, previous, period }: ComparisonProps) {
  const comparison = comparisonOf(total, previous);
  // With no openings in the previous period there is no base for a percentage, so the whole block
  // is left out.
  if (!comparison) return null;
  const [way, icon, color, backgroundColor] = comparison.isHigher
    ? (['HIGHER', 'icon.common.arrow-up', colors.red, colors.lightRed2] as const)
    : (['LOWER', 'icon.common.arrow-down', colors.green, colors.teaGreen] as const);
  // The translation key is put together from direction and period, for example
  // REF.STATISTICS.HIGHER_DOOR_OPENING_FOR_WEEK. A new period therefore needs a text for both
  // directions.
  return (
    <View accessible style={styles.comparison} testID="doors-comparison">
      <View style={[styles.badge, { backgroundColor }]}>
        <IconMonochrome name={icon} size="md" color={color} />
        <Typography variant="body_md_bold" color={color}>{`+${withUnit(comparison.percentage, '%')}`}</Typography>
      </View>
      <Typography variant="body_sm_regular" numberOfLines={2} style={styles.words}>
        {translate(`REF.STATISTICS.${way}_DOOR_OPENING_FOR_${period.toUpperCase()}`)}
      </Typography>
    </View>
  );
}

/**
 * The grade holds names of colours, which are looked up in the palette here. Its key needs both a
 * _TITLE and a _DESCRIPTION entry in `TranslateKeysString`.
 */
export const DoorGrade = ({ grade: { key, color, backgroundColor } }: { grade: Grade }) => (
  <View accessible style={[styles.grade, { backgroundColor: colors[backgroundColor], borderColor: colors[color] }]}>
    <Typography variant="body_md_bold" color={colors[color]}>
      {translate(TranslateKeysString[`${key}_TITLE`])}
    </Typography>
    <Typography variant="body_sm_regular">{translate(TranslateKeysString[`${key}_DESCRIPTION`])}</Typography>
  </View>
);

const styles = StyleSheet.create({
  summary: { flexDirection: 'row', gap: 4 },
  comparison: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 2, padding: 4, paddingEnd: 12, borderRadius: 10 },
  words: { flex: 1 },
  grade: { gap: 4, padding: 16, borderRadius: 16, borderWidth: 1 },
});
