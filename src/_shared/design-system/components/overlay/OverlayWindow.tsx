import type { ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { TapShield } from '../taps/TapShield';
import { useIsRightToLeft } from '../useIsRightToLeft';

export interface OverlayWindowProps {
  /** Asked for by the back button and by Escape. */
  onClose?: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
}

/** A layer over the whole window. It holds the focus while it's there and then gives it back. */
export const OverlayWindow = ({ onClose, accessibilityLabel, children }: OverlayWindowProps) => (
  <Modal
    visible
    transparent
    animationType="none"
    statusBarTranslucent
    navigationBarTranslucent
    accessibilityLabel={accessibilityLabel}
    onRequestClose={() => onClose?.()}
  >
    {/* A browser hangs this layer beside the page, whose direction it then doesn't have. */}
    <View style={[styles.window, { direction: useIsRightToLeft() ? 'rtl' : 'ltr' }]}>{children}</View>
    <TapShield />
  </Modal>
);

const styles = StyleSheet.create({ window: { flex: 1 } });
