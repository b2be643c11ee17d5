import { StyleSheet } from 'react-native';

/** A second dimmed layer, whose content floats somewhat above the middle. */
export const centredOverlayStyles = StyleSheet.create({
  modal: { flex: 1, alignItems: 'center' },
  container: { position: 'absolute', width: '100%', height: '100%', backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  innerContainer: { position: 'relative', width: '100%', height: '100%' },
  safeArea: { position: 'absolute', top: '40%', alignItems: 'center' },
});
