import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cover } from './Cover';
import { freshTap, lastClosing, lastConfirmation, lastTap, useRecent } from './recent';
import { Shield } from './Shield';

/** The maximum distance between the two taps of a double tap. */
const REACH = 24;

/**
 * Takes the presses that were meant for something else: for what lay below a window that has just opened, for a window
 * that has just closed, or for a button that has just been pressed. It has to be the last child of every window.
 */
export function TapShield() {
  const tap = useRecent(lastTap);
  const [opening] = useState(tap);
  const isCovered = useRecent(freshTap) !== undefined || tap === opening;
  const closing = useRecent(lastClosing);
  useLayoutEffect(
    () => () => {
      lastClosing.note({});
      lastConfirmation.renew();
    },
    [],
  );
  return (
    <View style={[styles.window, { direction: 'ltr' }]} testID="tap-shield">
      {tap && isCovered && (
        <Cover style={{ left: tap.x - REACH, top: tap.y - REACH, width: 2 * REACH, height: 2 * REACH }} />
      )}
      {closing && <Cover />}
      <Shield />
    </View>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none', zIndex: 9999 },
});
