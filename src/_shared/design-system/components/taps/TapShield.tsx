import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { lastTap } from './lastTap';

/** How far a finger strays between the two taps. */
const REACH = 24;

/**
 * Lies for a moment over the spot that was tapped last, and takes the second tap of a double tap, whatever has come to
 * stand there. It's the last child of every window.
 */
export function TapShield() {
  const spot = useSyncExternalStore(lastTap.subscribe, lastTap.getSpot);
  if (!spot) return null;
  return (
    <View aria-hidden style={[styles.window, { direction: 'ltr' }]}>
      <View
        onStartShouldSetResponder={() => true}
        style={[styles.shield, { transform: [{ translateX: spot.x - REACH }, { translateY: spot.y - REACH }] }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none', zIndex: 9999 },
  shield: { width: 2 * REACH, height: 2 * REACH },
});
