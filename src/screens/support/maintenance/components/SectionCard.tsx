/*
 * Wraps children in a card with a padding of 16 and a gap of 12 between them.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';

export const SectionCard = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <CardView style={styles.card} testID={testID}>
    {children}
  </CardView>
);

const styles = StyleSheet.create({ card: { padding: 16, gap: 12 } });
