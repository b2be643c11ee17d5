/*
 * Turns the accelerometer's sideways readings into one animated value, while the page has focus
 * and the caller wants it. The same value object is returned on every render, so readings move the
 * view without rendering it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { AccellerometerService } from '../AccellerometerService';

const INTERVAL_MS = 120;

/** How far the phone leans sideways, from -1 to 1. Without a sensor it stays 0. */
export function useTilt(isWanted: boolean) {
  const [tilt] = useState(() => new Animated.Value(0));
  const follows = useIsFocused() && isWanted;

  useEffect(() => {
    if (!follows) return undefined;
    AccellerometerService.setUpdateInterval(INTERVAL_MS);
    const subscription = AccellerometerService.requestPermissions().then((isAllowed) => {
      if (!isAllowed) return undefined;
      return AccellerometerService.subscribe(({ x }) =>
        Animated.spring(tilt, { toValue: x, useNativeDriver: Platform.OS !== 'web' }).start(),
      );
    });
    // Waits for the permission's answer, so that a subscription made after the page was left is
    // ended too. If permission was denied, there is no handle.
    return () => void subscription.then((handle) => handle?.unsubscribe());
  }, [follows, tilt]);

  return tilt;
}
