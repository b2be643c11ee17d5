import type { ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { TapShield } from '../taps/TapShield';
import { useIsRightToLeft } from '../useIsRightToLeft';

export interface OverlayWindowProps {
  /** Called by the back button and by Escape. */
  onClose?: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
}

/** A layer over the whole window. It traps the focus while it's open, and restores it afterwards. */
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
    {/* In a browser this layer is outside the page's root element, so it doesn't inherit the direction. */}
    <View style={[styles.window, { direction: useIsRightToLeft() ? 'rtl' : 'ltr' }]}>{children}</View>
    <TapShield />
  </Modal>
);

const styles = StyleSheet.create({ window: { flex: 1 } });
