import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Spoken } from '@/app/core/Spoken';
import { Typography } from '../Typography';

interface FieldMessageProps {
  /** For the field's `aria-describedby`. */
  id: string;
  style?: StyleProp<ViewStyle>;
  /** Read out when it appears, unlike other messages. */
  error: string | undefined;
  /** Drawn instead of the error. With false nothing is drawn. */
  children?: ReactNode;
}

/** Always there: a browser's screen reader doesn't notice a status that appears together with its text. */
export function FieldMessage({ id, style, error, children }: FieldMessageProps) {
  const message =
    children ??
    (!!error && (
      <Typography variant="body_xs_regular" colorKey="kuv_sem_color_state_error">
        {error}
      </Typography>
    ));
  return (
    <Spoken id={id} text={error} role="status" style={message ? style : styles.none}>
      {message}
    </Spoken>
  );
}

const styles = StyleSheet.create({ none: { position: 'absolute' } });
