import type { ReactNode } from 'react';
import { Modal } from 'react-native';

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
    {children}
  </Modal>
);
