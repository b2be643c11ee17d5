/*
 * Lists the entries of a chart as rows with an optional colour square, a label and an optional
 * value. The summary joins the entries as a last row and is rendered like them. Dividers belong to
 * the row below them.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { Divider } from './Divider';

export interface LegendEntry {
  label: string;
  /**
   * An empty string counts as no value, but '0' is shown.
   */
  value?: string;
  /**
   * A colour itself, not a token key. Without it the square is left out and the label moves to the
   * start of the row.
   */
  badgeColor?: string;
}

export interface LegendProps {
  data?: readonly LegendEntry[];
  /** An additional last entry. */
  summary?: LegendEntry;
}

/** Explains the colours of a chart. */
export function Legend(props: LegendProps) {
  const { data = [], summary } = props;
  const { spacing, sizes } = useDesignSystem().semanticTkn;
  // Each row but the first brings its divider, so three entries and a summary give four rows and
  // three dividers. A summary without data is row 0 and has none.
  const rows = summary ? [...data, summary] : data;
  return (
    <View role="list">
      {rows.map(({ label, value, badgeColor }, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- labels may be equal
        <View key={index} role="listitem">
          {index > 0 && (
            <Box paddingVertical={sizes.kuv_sem_size_8}>
              <Divider />
            </Box>
          )}
          <View style={styles.row}>
            <View style={[styles.start, { gap: spacing.kuv_sem_spacing_sm }]}>
              {!!badgeColor && (
                <Box
                  width={sizes.kuv_sem_size_12}
                  height={sizes.kuv_sem_size_12}
                  borderRadiusKey="kuv_sem_border_radius_xs"
                  backgroundColor={badgeColor}
                />
              )}
              <Typography variant="body_sm_regular" style={styles.label}>
                {label}
              </Typography>
            </View>
            {!!value && (
              <Typography variant="body_sm_regular" style={styles.value}>
                {value}
              </Typography>
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

Legend.displayName = 'Legend';

/**
 * The label may shrink and wrap while the value may not, so a long label never squeezes the value.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  start: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  label: { flexShrink: 1 },
  value: { flexShrink: 0 },
});
