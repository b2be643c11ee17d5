import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Spoken } from '@/app/core/Spoken';

interface FieldMessageProps {
  /** For the field's `aria-describedby`. */
  id: string;
  style?: StyleProp<ViewStyle>;
  /** Read out when it appears, unlike other messages. */
  error: string | undefined;
  /** Nothing while there is no message. */
  children: ReactNode;
}

/** Always there: a browser's screen reader doesn't notice a status that appears together with its text. */
export const FieldMessage = ({ id, style, error, children }: FieldMessageProps) => (
  <Spoken id={id} text={error} role="status" style={children ? style : styles.none}>
    {children}
  </Spoken>
);

const styles = StyleSheet.create({ none: { position: 'absolute' } });
