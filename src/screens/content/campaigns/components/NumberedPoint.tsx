/*
 * Draws one step of a list as a number in a ring with its text beside it; the active step has a
 * filled ring and a white number.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { theme } from '@/_shared/design-system/model/kitTheme';

const accent = theme.colors['blue-100'];

export const NumberedPoint = ({ number, text, isActive }: { number: number; text: string; isActive: boolean }) => (
  <View style={styles.row}>
    <View style={[styles.ring, isActive && styles.filled]}>
      <Typography variant="body_sm_bold" color={isActive ? theme.colors['white-100'] : accent}>
        {String(number)}
      </Typography>
    </View>
    <Typography variant="body_md_regular" style={styles.text}>
      {text}
    </Typography>
  </View>
);

/**
 * The ring has minimum sizes instead of fixed ones, so it can grow with larger text. `flex: 1`
 * makes long text wrap beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  ring: {
    minWidth: 32,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    borderWidth: 2,
    borderColor: accent,
  },
  filled: { backgroundColor: accent },
  text: { flex: 1 },
});
