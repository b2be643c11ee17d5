/*
 * Sets a bullet and a text side by side in a row. The bullet is hidden from screen readers, so
 * that only the text is read.
 */
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { useFont } from '../useFont';

/** A line of an enumeration. A long text wraps beside the bullet. */
export function BulletPoint({ text }: { text: string }) {
  const { spacing } = useDesignSystem().semanticTkn;
  // The bullet gets half the size of the text beside it, for example 7 for a text of 14, and so
  // follows the variant's font size.
  const { fontSize } = useFont({ variant: 'body_sm_regular' });
  return (
    <View style={[styles.row, { gap: spacing.kuv_sem_spacing_xs }]}>
      <View aria-hidden>
        <Typography variant="body_sm_regular" style={{ fontSize: fontSize / 2 }}>
          ●
        </Typography>
      </View>
      <Typography variant="body_sm_regular" style={styles.text}>
        {text}
      </Typography>
    </View>
  );
}

BulletPoint.displayName = 'BulletPoint';

/**
 * Without flexShrink a long text would keep its full width and run out of the row instead of
 * wrapping.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row' }, text: { flexShrink: 1 } });
