import { useEffect, useState } from 'react';
import {
  GestureStateManager,
  useCompetingGestures,
  useManualGesture,
  useTapGesture,
  type ManualGestureConfig,
} from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { nearestValue, shareOnScale, type SliderScale } from '../../model/sliderScale';

type Touches = Parameters<NonNullable<ManualGestureConfig['onTouchesMove']>>[0]['changedTouches'];

interface VerticalDragOptions {
  scale: SliderScale;
  value: number;
  /** The height of the whole track. */
  height: number;
  handle: { height: number; gap: number };
  onBegin: () => void;
  /** Called with every new value while the finger moves. */
  onMove: (value: number) => void;
  /** Called when the finger is lifted; after an interrupted drag with the former value. */
  onEnd: (value: number, isInterrupted: boolean) => void;
}

/** How far from the middle of the handle a touch still grabs it. */
export const REACH = 24;
/** A tap this near to the track's top edge was meant for what stands above, and must not set the highest value. */
const TOP_ZONE = 50;
const NO_TOUCH = { id: -1, isMoving: false, y: 0, origin: 0, value: 0 };

/**
 * Lets the handle of a vertical slider be dragged. Elsewhere a tap sets the value, and a movement scrolls the page.
 * Returns the position of the filled part's top edge.
 */
export function useVerticalDrag({ scale, value, height, handle, onBegin, onMove, onEnd }: VerticalDragOptions) {
  const { min, max, step } = scale;
  // The handle has to be visible at the lowest value too.
  const handleSpace = handle.height + 2 * handle.gap;
  const travel = height - handleSpace;
  const [isHeld, setIsHeld] = useState(false);
  const current = useSharedValue(value);
  const top = useSharedValue(travel * (1 - shareOnScale(scale, value)));
  const touch = useSharedValue(NO_TOUCH);

  useEffect(() => {
    // While it's dragged, the finger determines the position, not the prop.
    if (isHeld) return;
    current.set(value);
    top.set(withTiming(travel * (1 - shareOnScale({ min, max, step }, value)), { duration: 120 }));
  }, [isHeld, value, min, max, step, travel, current, top]);

  const begin = () => {
    setIsHeld(true);
    onBegin();
  };
  const end = (final: number, isInterrupted: boolean) => {
    setIsHeld(false);
    onEnd(final, isInterrupted);
  };

  const moveTo = (y: number) => {
    'worklet';
    const position = Math.max(0, Math.min(y - handleSpace, travel));
    const moved = nearestValue(scale, max - (position / travel) * (max - min));
    top.set(position);
    if (moved === current.get()) return;
    current.set(moved);
    scheduleOnRN(onMove, moved);
  };
  const isOnHandle = (y: number) => {
    'worklet';
    return Math.abs(y - top.get() - handle.gap - handle.height / 2) <= REACH;
  };
  /** Returns whether the touch that holds the slider has moved, and follows it. */
  const follow = (touches: Touches) => {
    'worklet';
    const { id, y, origin } = touch.get();
    const finger = touches.find((changed) => changed.id === id);
    if (finger && Math.abs(finger.y - y) >= 1) moveTo(origin + finger.y - y);
    return !!finger;
  };

  const drag = useManualGesture({
    onTouchesDown: ({ numberOfTouches, changedTouches }) => {
      'worklet';
      const finger = changedTouches[0];
      if (numberOfTouches > 1 || !finger || !isOnHandle(finger.y)) return;
      touch.set({ ...NO_TOUCH, id: finger.id, y: finger.y, origin: top.get() + handleSpace, value: current.get() });
      scheduleOnRN(begin);
    },
    onTouchesMove: ({ handlerTag, changedTouches }) => {
      'worklet';
      if (!follow(changedTouches) || touch.get().isMoving) return;
      // Phones ignore this before the first movement. Then it keeps the page from scrolling.
      GestureStateManager.activate(handlerTag);
      touch.set({ ...touch.get(), isMoving: true });
    },
    onTouchesUp: ({ handlerTag, changedTouches }) => {
      'worklet';
      if (touch.get().id === NO_TOUCH.id) return GestureStateManager.fail(handlerTag);
      if (!follow(changedTouches)) return;
      touch.set(NO_TOUCH);
      GestureStateManager.deactivate(handlerTag);
      scheduleOnRN(end, current.get(), false);
    },
    onTouchesCancel: () => {
      'worklet';
      const { id, value: before } = touch.get();
      if (id === NO_TOUCH.id) return;
      touch.set(NO_TOUCH);
      scheduleOnRN(end, before, true);
    },
  });

  const tap = useTapGesture({
    maxDistance: 10,
    onDeactivate: ({ y, canceled }) => {
      'worklet';
      if (canceled || isOnHandle(y)) return;
      if (y >= TOP_ZONE) moveTo(y);
      scheduleOnRN(begin);
      scheduleOnRN(end, current.get(), false);
    },
  });

  return { gesture: useCompetingGestures(drag, tap), top };
}
