import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRaised } from '@/_shared/design-system/components/overlay/windows';

/**
 * An overlay above the screens, and above open sheets and dialogs: on Android nothing reaches over these from outside, so
 * the topmost of them draws it. Touches outside its content pass through.
 */
export function NoticeLayer({ children }: { children: ReactNode }) {
  useRaised(<View style={styles.layer}>{children}</View>);
  return null;
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
