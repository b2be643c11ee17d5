import { useEffect, useState } from 'react';
import { GestureStateManager, useManualGesture, type ManualGestureConfig } from 'react-native-gesture-handler';
import Animated, {
  scrollTo,
  useAnimatedRef,
  useFrameCallback,
  useScrollOffset,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { orderAfterDrag, topOfRow, type RowHeights } from '../../model/rowPlaces';

type TouchesHandler = NonNullable<ManualGestureConfig['onTouchesUp']>;

/** The distance to the list's upper or lower end at which it scrolls automatically, and the scroll step per frame. */
const EDGE = 48;
const SPEED = 6;
const drop = { duration: 160 };
const NOTHING = { key: '', isMoving: false, finger: 0, grip: 0 };

/** Moves a row of a list with the finger, while the others make room for it. */
export function useRowDrag(order: readonly string[], gap: number, onDrop: (order: readonly string[]) => void) {
  const [activeKey, setActiveKey] = useState('');
  const scroll = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(scroll);
  const viewport = useSharedValue(0);
  const heights = useSharedValue<RowHeights>({});
  const places = useSharedValue(order);
  /** The dragged row, with the finger's distance from the top of the list and from the top of the row. */
  const held = useSharedValue(NOTHING);
  /** The current position of the dragged row. */
  const top = useSharedValue(0);
  /** Where the touch began; -1 without one. */
  const touch = useSharedValue(-1);

  useEffect(() => places.set(order), [order, places]);

  /** Moves the row to the finger, and the others out of its way. */
  const follow = () => {
    'worklet';
    const { key, finger, grip } = held.get();
    top.set(finger + offset.get() - grip);
    const moved = orderAfterDrag(places.get(), heights.get(), gap, key, top.get());
    if (moved.join() !== places.get().join()) places.set(moved);
  };

  const scrolling = useFrameCallback(() => {
    'worklet';
    const { isMoving, finger } = held.get();
    const direction = Number(finger > viewport.get() - EDGE) - Number(finger < EDGE);
    if (!isMoving || direction === 0) return;
    const end = Math.max(0, topOfRow(places.get(), heights.get(), gap) - viewport.get());
    const next = Math.max(0, Math.min(offset.get() + direction * SPEED, end));
    if (next === offset.get()) return;
    scrollTo(scroll, 0, next, false);
    follow();
  }, false);

  const release = (final: readonly string[]) => {
    scrolling.setActive(false);
    setActiveKey('');
    if (final.join() !== order.join()) onDrop(final);
  };
  const letGo: TouchesHandler = ({ changedTouches }) => {
    'worklet';
    // In a browser the end of the gesture also cancels the touch.
    if (touch.get() === -1) return;
    touch.set(-1);
    const { key, isMoving } = held.get();
    const finger = changedTouches[0];
    if (!key) return;
    if (isMoving && finger) {
      held.set({ ...held.get(), finger: finger.y - offset.get() });
      follow();
    }
    const settle = () => {
      'worklet';
      held.set(NOTHING);
      scheduleOnRN(release, places.get());
    };
    held.set({ ...held.get(), isMoving: false });
    if (isMoving) top.set(withTiming(topOfRow(places.get(), heights.get(), gap, key), drop, settle));
    else settle();
  };

  const gesture = useManualGesture({
    onTouchesDown: ({ changedTouches, numberOfTouches }) => {
      'worklet';
      if (numberOfTouches === 1) touch.set(changedTouches[0]?.y ?? -1);
    },
    onTouchesMove: ({ handlerTag, changedTouches }) => {
      'worklet';
      const { key, isMoving, grip } = held.get();
      const finger = changedTouches[0];
      if (!key || !finger) return;
      if (!isMoving) GestureStateManager.activate(handlerTag);
      held.set({
        key,
        isMoving: true,
        finger: finger.y - offset.get(),
        grip: isMoving ? grip : touch.get() - top.get(),
      });
      follow();
    },
    onTouchesUp: (event) => {
      'worklet';
      const { isMoving } = held.get();
      letGo(event);
      // As long as it's active, Android scrolls nothing.
      if (isMoving) GestureStateManager.deactivate(event.handlerTag);
      else GestureStateManager.fail(event.handlerTag);
    },
    onTouchesCancel: letGo,
  });

  /** Starts dragging the row that is touched. */
  const pickUp = (key: string) => {
    if (touch.get() === -1 || held.get().key) return;
    top.set(topOfRow(places.get(), heights.get(), gap, key));
    held.set({ ...NOTHING, key });
    scrolling.setActive(true);
    setActiveKey(key);
  };

  return { gesture, scroll, viewport, heights, places, held, top, activeKey, pickUp };
}

export type RowDrag = ReturnType<typeof useRowDrag>;
