import { useState } from 'react';
import { usePanGesture, usePinchGesture, useSimultaneousGestures } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { dragged, viewOf, zoomed } from './model/mapView';

/** The visible part of the map; initially it includes all points. Supports dragging and pinching. */
export function useMapView(points: readonly (readonly [number, number])[], size: { width: number; height: number }) {
  const [view, setView] = useState(() => viewOf(points, size));
  const drag = (x: number, y: number) => setView((known) => dragged(known, x, y, size));
  const zoom = (factor: number) => setView((known) => zoomed(known, factor, size));

  const pan = usePanGesture({
    // Shorter movements count as a press on a marker.
    minDistance: 6,
    onUpdate: ({ changeX, changeY }) => {
      'worklet';
      scheduleOnRN(drag, changeX, changeY);
    },
  });
  const pinch = usePinchGesture({
    onUpdate: ({ scaleChange }) => {
      'worklet';
      scheduleOnRN(zoom, scaleChange);
    },
  });
  return { view, zoom, gesture: useSimultaneousGestures(pan, pinch) };
}
