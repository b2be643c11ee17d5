import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import { backButton } from '@/platform/back-button/backButton';
import { TapShield } from '../taps/TapShield';
import { useIsRightToLeft } from '../useIsRightToLeft';
import { GestureRoot } from './GestureRoot';
import { InSight } from './InSight';
import { HasKeyboardContext, InWindow, Raised } from './windows';

export interface OverlayWindowProps {
  /** Called by the back button and by Escape. */
  onClose?: () => void;
  accessibilityLabel?: string;
  /**
   * Gives the focus to the window, not to its first button: a key that was meant for the page below then answers nothing.
   */
  isFocusedFirst?: boolean;
  children: ReactNode;
}

/** Android opens the keyboard only for a window that has the focus, which it gets some frames after it's shown. */
const FOCUSED_AFTER_MS = 200;

function ModalWindow({ onClose, accessibilityLabel, isFocusedFirst = false, children }: OverlayWindowProps) {
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => backButton.cover(() => close()), []);
  const [hasKeyboard, setHasKeyboard] = useState(Platform.OS !== 'android');
  const [canBeFocused, setCanBeFocused] = useState(isFocusedFirst);

  return (
    <Modal
      visible
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      accessibilityLabel={accessibilityLabel}
      tabIndex={canBeFocused ? -1 : undefined}
      onFocus={({ target, currentTarget }) => setCanBeFocused(target === currentTarget)}
      onRequestClose={() => onClose?.()}
      onShow={() => void setTimeout(setHasKeyboard, FOCUSED_AFTER_MS, true)}
    >
      <GestureRoot>
        <InWindow>
          {/* In a browser this layer is outside the page's root element, so it doesn't inherit the direction. */}
          <View style={[styles.window, { direction: useIsRightToLeft() ? 'rtl' : 'ltr' }]}>
            <HasKeyboardContext value={hasKeyboard}>{children}</HasKeyboardContext>
          </View>
          <Raised />
        </InWindow>
        <TapShield />
      </GestureRoot>
    </Modal>
  );
}

/** A covered layer comes back into sight when the person goes back, so it keeps its place in a browser's history. */
function Rest() {
  useEffect(() => backButton.addSteps(1), []);
  return null;
}

/** A layer over the whole window. It traps the focus while it's open, and restores it afterwards. */
export const OverlayWindow = (props: OverlayWindowProps) => (
  <InSight meanwhile={<Rest />}>
    <ModalWindow {...props} />
  </InSight>
);

const styles = StyleSheet.create({ window: { flex: 1 } });
