/*
 * Lays out labelled figures as cards, two in a line.
 */
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';

interface FiguresProps {
  /** Values formatted by `withUnit`. */
  figures: readonly { label: string; value: string }[];
}

/** The summary of a period: total, average, highest. Two in a line. */
export function Figures({ figures }: FiguresProps) {
  // The label is the key, so labels must differ within one list. `accessible` makes each card a
  // single element for screen readers, which read the value together with its label.
  return (
    <View style={styles.figures}>
      {figures.map(({ label, value }) => (
        <CardFrame
          key={label}
          accessible
          padding={16}
          gap={2}
          borderRadiusKey="kuv_sem_border_radius_lg"
          style={styles.figure}
        >
          <Typography variant="title_sm">{value}</Typography>
          <Remark>{label}</Remark>
        </CardFrame>
      ))}
    </View>
  );
}

/**
 * Two cards at 40% and the gap fit in a line on usual widths, while a third would need 120% and
 * wraps. `flexGrow` then fills the line, so a last odd card takes the full width.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  figure: { flexGrow: 1, flexBasis: '40%' },
});
