import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface FieldMessageProps {
  /** For the field's `aria-describedby`. */
  id: string;
  style?: StyleProp<ViewStyle>;
  /** Nothing while there is no message. */
  children: ReactNode;
}

/** Always there: a screen reader doesn't notice a live region that appears together with its text. */
export const FieldMessage = ({ id, style, children }: FieldMessageProps) => (
  <View id={id} aria-live="polite" style={children ? style : styles.none}>
    {children}
  </View>
);

const styles = StyleSheet.create({ none: { position: 'absolute' } });
