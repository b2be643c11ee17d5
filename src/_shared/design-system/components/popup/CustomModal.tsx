import { useEffect, useState, type ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useDesignSystem } from '../DesignSystemProvider';
import { OverlayWindow } from '../overlay/OverlayWindow';
import { Cover } from '../taps/Cover';

export interface CustomModalProps {
  isVisible?: boolean;
  /** Called by a tap outside the content, the back button and Escape. Without it the dialog can't be dismissed. */
  onClose?: () => void;
  accessibilityLabel?: string;
  /** It asks for a text: whoever has opened it can type at once. */
  beginsWithField?: boolean;
  children?: ReactNode;
}

/** The base of every dialog: a dimmed window with centred content. */
export function CustomModal(props: CustomModalProps) {
  const { isVisible = false, onClose, accessibilityLabel, beginsWithField = false, children } = props;
  const { colors, spacing } = useDesignSystem().semanticTkn;
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isVisible) Animated.timing(opacity, { toValue: 1, duration: 500, useNativeDriver: true }).start();
  }, [isVisible, opacity]);

  if (!isVisible) return null;
  return (
    <OverlayWindow onClose={onClose} accessibilityLabel={accessibilityLabel} isFocusedFirst={!beginsWithField}>
      <Animated.View style={[styles.layer, { opacity, backgroundColor: colors.kuv_sem_color_elevation_scrim }]}>
        <Cover onPress={onClose} />
        <KeyboardAvoidingView
          behavior="padding"
          style={[styles.room, { paddingHorizontal: spacing.kuv_sem_spacing_xl }]}
        >
          {children}
        </KeyboardAvoidingView>
      </Animated.View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 99999999 },
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
});
