/*
 * Shows a text with an icon and a close button until it's dismissed.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CloseButton } from '@/_shared/design-system/components/button/CloseButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';
import { Glyph } from '@/_shared/kuv-ui/components/visuals/Glyph';

/** A tip that can be dismissed. */
export function TasteTip({ text }: { text: string }) {
  // Kept in this component alone: the tip is back after it's mounted anew, while a changed text
  // doesn't reopen a closed one.
  const [isOpen, setIsOpen] = useState(true);
  if (!isOpen) return null;
  return (
    <CardView style={styles.tip}>
      <Glyph name="tips" style={styles.icon} />
      <Typography variant="body_sm_regular" style={styles.text}>
        {text}
      </Typography>
      <CloseButton onPress={() => setIsOpen(false)} />
    </CardView>
  );
}

/**
 * The text takes the remaining width, so a long one wraps instead of pushing the close button out.
 */
const styles = StyleSheet.create({
  tip: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  icon: { fontSize: 40, color: colors.orangeYellow },
  text: { flex: 1 },
});
