import { useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useDesignSystem } from '../DesignSystemProvider';

/**
 * The area of a page, whose content ends where the keyboard begins. A `KeyboardAvoidingView` only knows its place within
 * its parent, and is told here how far down the window that is, as below a header.
 */
export function PageGround({ children }: { children: ReactNode }) {
  const { colors } = useDesignSystem().semanticTkn;
  const area = useRef<ComponentRef<typeof View>>(null);
  const [top, setTop] = useState(0);
  return (
    <View
      ref={area}
      style={[styles.fill, { backgroundColor: colors.kuv_sem_color_surface_low }]}
      onLayout={() => area.current?.measureInWindow((_, y) => setTop(y))}
    >
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
