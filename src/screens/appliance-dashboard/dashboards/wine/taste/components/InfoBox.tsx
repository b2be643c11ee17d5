/*
 * Stacks optional content, an optional message and a button in a centred box. It keeps no state:
 * the caller decides what is shown and what a press does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { ButtonTextPrimary } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextPrimary';
import type { InfoBoxType } from '../model/InfoBoxType';

/**
 * The type is used as a key of the legacy colours, so each of its values has to be the name of a
 * colour there.
 */
interface InfoBoxProps {
  /** The background. Without it the box is transparent. */
  type?: InfoBoxType;
  /**
   * An empty message is treated like a missing one. The double negation keeps the empty string
   * itself from becoming a child of the view.
   */
  message?: string;
  buttonText: string;
  buttonOnPress: () => void;
  /** Rendered above the message. */
  children?: ReactNode;
}

/** A message about wines, with an optional button. */
export const InfoBox = ({ type, message, buttonText, buttonOnPress, children }: InfoBoxProps) => (
  <View style={[styles.box, type && { backgroundColor: colors[type] }]}>
    {children}
    {!!message && (
      <Typography variant="body_md_regular" textAlign="center">
        {message}
      </Typography>
    )}
    <ButtonTextPrimary style={styles.button} onPress={buttonOnPress}>
      {buttonText}
    </ButtonTextPrimary>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 8, padding: 24, paddingBottom: 16, borderRadius: 10 },
  button: { alignSelf: 'center', minWidth: 150, marginTop: 16 },
});
