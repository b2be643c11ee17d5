import { useEffect, useEffectEvent, useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface SheetMotionOptions {
  isVisible: boolean;
  /** The height of the window: the sheet starts below it. */
  height: number;
  onClose?: () => void;
  onShown?: () => void;
  onHidden?: () => void;
}

/** The drag distance in points that closes the sheet, and the speed in points per second that closes it earlier. */
const FAR = 96;
const QUICK = 600;
const OPENING = 280;
const CLOSING = 200;

/** Animates a sheet in and out, and lets it be dragged down. The animations don't depend on the JavaScript thread. */
export function useSheetMotion({ isVisible, height, onClose, onShown, onHidden }: SheetMotionOptions) {
  // The sheet stays mounted during the closing animation.
  const [isThere, setIsThere] = useState(isVisible);
  if (isVisible && !isThere) setIsThere(true);
  const opening = useSharedValue(0);
  const pull = useSharedValue(0);

  const arrive = useEffectEvent(() => {
    if (!isThere) return;
    if (!isVisible) setIsThere(false);
    (isVisible ? onShown : onHidden)?.();
  });
  useEffect(() => {
    const tell = () => arrive();
    if (isVisible) pull.set(0);
    const duration = isVisible ? OPENING : CLOSING;
    opening.set(
      withTiming(Number(isVisible), { duration }, (finished) => {
        if (finished) scheduleOnRN(tell);
      }),
    );
  }, [isVisible, opening, pull]);

  const close = () => {
    onClose?.();
    // If the parent doesn't close the sheet, it moves back to its position.
    setTimeout(() => pull.set(withTiming(0)), 300);
  };
  const gesture = usePanGesture({
    enabled: isVisible && !!onClose,
    activeOffsetY: 4,
    failOffsetX: [-12, 12],
    onUpdate: ({ translationY }) => {
      pull.set(Math.max(0, translationY));
    },
    onDeactivate: ({ translationY, velocityY, canceled }) => {
      if (!canceled && (translationY > FAR || velocityY > QUICK)) scheduleOnRN(close);
      else pull.set(withTiming(0));
    },
  });

  const dim = useAnimatedStyle(() => ({ opacity: opening.get() }));
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - opening.get()) * height + pull.get() }],
  }));
  return { isThere, gesture, dim, slide };
}
