import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';

const SIDE = 240;
const CORNERS = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const;

/** Lies over the camera's picture: where the code belongs, and what there is to say about it. */
export const ScanFrame = ({ message, isProblem }: { message: string; isProblem: boolean }) => (
  <View style={styles.layer}>
    <View style={styles.window}>
      {CORNERS.map((corner) => (
        <View key={corner} style={[styles.corner, styles[corner]]} />
      ))}
    </View>
    <View accessibilityRole="alert" style={[styles.message, isProblem && styles.problem]}>
      <Typography variant="body_md_bold" textAlign="center" color="#FFFFFF">
        {message}
      </Typography>
    </View>
  </View>
);

const line = { borderColor: '#FFFFFF' };
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    padding: 24,
    pointerEvents: 'none',
  },
  window: {
    width: SIDE,
    height: SIDE,
    borderRadius: 24,
    outlineColor: 'rgba(0,0,0,0.45)',
    outlineWidth: 2000,
    outlineStyle: 'solid',
  },
  corner: { position: 'absolute', width: 44, height: 44, ...line },
  topLeft: { top: 0, left: 0, borderTopWidth: 4, borderLeftWidth: 4, borderTopLeftRadius: 24 },
  topRight: { top: 0, right: 0, borderTopWidth: 4, borderRightWidth: 4, borderTopRightRadius: 24 },
  bottomLeft: { bottom: 0, left: 0, borderBottomWidth: 4, borderLeftWidth: 4, borderBottomLeftRadius: 24 },
  bottomRight: { bottom: 0, right: 0, borderBottomWidth: 4, borderRightWidth: 4, borderBottomRightRadius: 24 },
  message: {
    maxWidth: 360,
    minHeight: 72,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(0,0,0,0.65)',
    justifyContent: 'center',
  },
  problem: { backgroundColor: '#8C1D18' },
});
