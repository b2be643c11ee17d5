import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';

/** A grid with two cards per row, or one if the text is large. */
export function CardGrid({ children }: { children: ReactNode }) {
  const width = useIsLargeText() ? '100%' : '48.5%';
  return (
    <View style={styles.grid}>{Children.map(children, (card) => card && <View style={{ width }}>{card}</View>)}</View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
});
