import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { lastTap } from './lastTap';

/** The maximum distance between the two taps of a double tap. */
const REACH = 24;

/**
 * Briefly covers the position of the last tap, so that the second tap of a double tap can't hit an element that has
 * just appeared there. It has to be the last child of every window.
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
