/*
 * Lays out cards in a wrapping grid. The cells' padding of 4 leaves 8 between neighbours, and the
 * grid's margin of -4 cancels it at the outer edges.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsLargeText } from '../useIsLargeText';

/** Two cards per row, or one if the text is large. */
export function CardGrid({ children }: { children: ReactNode }) {
  const width = useIsLargeText() ? '100%' : '50%';
  // An empty child arrives as null and gets no cell.
  return (
    <View style={styles.grid}>
      {Children.map(children, (card) => card && <View style={[styles.cell, { width }]}>{card}</View>)}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  cell: { padding: 4 },
});
