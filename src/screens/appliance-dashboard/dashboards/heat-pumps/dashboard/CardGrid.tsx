import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A grid with two cards per row. */
export const CardGrid = ({ children }: { children: ReactNode }) => (
  <View style={styles.grid}>{Children.map(children, (card) => card && <View style={styles.card}>{card}</View>)}</View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  card: { width: '48.5%' },
});
