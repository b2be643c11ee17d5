/*
 * Turns touches on the track into marker positions and values. When a touch begins, the pan stores
 * the marker, the grip and the starting values in a shared record, which its later steps and the
 * tap read. Positions are shares of the travel, from 0 to 1; they follow the finger smoothly,
 * while the reported values are snapped to the scale. The handlers run as worklets and reach React
 * through scheduleOnRN.
 */
import { useCompetingGestures, usePanGesture, useTapGesture } from 'react-native-gesture-handler';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { nearestValue, type SliderScale } from '../../model/sliderScale';

interface TrackGestureOptions {
  scale: SliderScale;
  values: readonly number[];
  shares: SharedValue<number[]>;
  /** The distance between the two ends of the track, and the position of its start. */
  travel: number;
  start: number;
  setPressed: (marker: number) => void;
  onMove: (values: readonly number[]) => void;
  onChange: (values: readonly number[]) => void;
}

/** Lets a finger drag the markers of a track; a tap moves the nearest one. */
export function useTrackGesture(options: TrackGestureOptions) {
  const { scale, values, shares, travel, start, setPressed, onMove, onChange } = options;
  const drag = useSharedValue({ marker: 0, grip: 0, from: 0, values, before: values });

  const nearestMarker = (at: number) => {
    'worklet';
    const [low = 0, high] = shares.get();
    // With two markers at the same place the distances are equal, so a touch below them takes the
    // first and one above takes the second.
    return high === undefined || at < low || Math.abs(at - low) < Math.abs(at - high) ? 0 : 1;
  };
  /** The values after moving a marker towards a position, limited by the other marker. */
  const moved = (marker: number, at: number) => {
    'worklet';
    const low = marker === 1 ? values[0]! : scale.min;
    const high = marker === 0 ? (values[1] ?? scale.max) : scale.max;
    const value = nearestValue(scale, scale.min + at * (scale.max - scale.min));
    return values.map((present, index) => (index === marker ? Math.max(low, Math.min(value, high)) : present));
  };

  // Ten points sideways start the drag; twelve up or down before that give it up, so the page can
  // scroll.
  const pan = usePanGesture({
    activeOffsetX: [-10, 10],
    failOffsetY: [-12, 12],
    onBegin: ({ x }) => {
      'worklet';
      const at = (x - start) / travel;
      const marker = nearestMarker(at);
      const distance = shares.get()[marker]! - at;
      const isOnMarker = Math.abs(distance) * travel <= start;
      // The grip keeps a marker from jumping to the finger when it's touched off its middle. A
      // touch on the bare track has none.
      drag.set({ marker, grip: isOnMarker ? distance : 0, from: x, values, before: values });
      if (isOnMarker) scheduleOnRN(setPressed, marker);
    },
    onActivate: ({ x }) => {
      'worklet';
      const { from, marker } = drag.get();
      // If both markers are at the same position, the direction decides which one moves.
      const going = values[0] === values[1] ? Number(x > from) : marker;
      // The grip stays valid for the other marker, since both are at the same position.
      drag.set({ ...drag.get(), marker: going });
      scheduleOnRN(setPressed, going);
    },
    onUpdate: ({ x }) => {
      'worklet';
      const { marker, grip, values: last } = drag.get();
      const at = (x - start) / travel + grip;
      const after = moved(marker, at);
      const low = marker === 1 ? shares.get()[0]! : 0;
      const high = marker === 0 ? (shares.get()[1] ?? 1) : 1;
      shares.set(shares.get().map((share, index) => (index === marker ? Math.max(low, Math.min(at, high)) : share)));
      // Several positions snap to one value, so onMove is only called when the value differs from
      // the last one.
      if (after[marker] === last[marker]) return;
      drag.set({ ...drag.get(), values: after });
      scheduleOnRN(onMove, after);
    },
    onDeactivate: ({ canceled }) => {
      'worklet';
      const { values: final, before } = drag.get();
      if (canceled) scheduleOnRN(onMove, before);
      else scheduleOnRN(onChange, final);
    },
    onFinalize: () => {
      'worklet';
      // This also clears a press whose pan never became active; SliderTrack doesn't follow its
      // props again until then.
      scheduleOnRN(setPressed, -1);
    },
  });

  const tap = useTapGesture({
    // Otherwise a quick scroll is a tap on Android.
    maxDistance: 10,
    onDeactivate: ({ x, canceled }) => {
      'worklet';
      if (canceled) return;
      const { marker, grip, from } = drag.get();
      // A tap that slid a little moves the marker by that distance. With travel 200, start 12 and
      // a marker at 0.5, going from x 108 to 114 gives 0.51 + 0.02 = 0.53.
      const isNudge = Math.abs(x - from) >= 4;
      scheduleOnRN(onChange, moved(marker, (x - start) / travel + (isNudge ? grip : 0)));
    },
  });

  return useCompetingGestures(pan, tap);
}
