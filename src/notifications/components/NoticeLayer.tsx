import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** An overlay above the screens. Touches outside its content pass through. */
export const NoticeLayer = ({ children }: { children: ReactNode }) => <View style={styles.layer}>{children}</View>;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10_000, pointerEvents: 'box-none' },
});
