import { useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { translate } from '@/app/core/translate';
import type { SwipeWrapperProps } from '../../model/SwipeWrapperProps';
import { SwipeAction } from './SwipeAction';
import { useTextSize } from '../useTextSize';
import { SwipeArea } from './SwipeArea';

/** The minimum distance of a swipe. */
const THRESHOLD = 100;
/** The share of its width by which the row moves aside when the button behind it has the focus. */
const PEEK = 0.6;
/** Below this height, icon and label are placed side by side. */
const LOW = 60;
/** The delay between releasing the row and calling the action, so that the animation is seen. */
const COMPLETE_AFTER = 1000;

const out = { duration: 500, easing: Easing.elastic(0.5) };
const back = { duration: 250, easing: Easing.elastic(0.5) };

/** A row that follows the finger sideways and uncovers the swipe's action. */
export function SwipeRow(props: SwipeWrapperProps) {
  const { swipeToLeft, swipeToRight, disableAllSwipe = false, disableToLeft = false, disableToRight = false } = props;
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const isLow = height < useTextSize(LOW);
  const x = useSharedValue(0);
  const isLeaving = useSharedValue(false);

  const complete = (direction: 1 | -1) => {
    const action = direction > 0 ? swipeToRight : swipeToLeft;
    // Not cancelled on unmount: the action also has to run when the person leaves the page.
    setTimeout(() => {
      x.set(0);
      isLeaving.set(false);
      action?.onSwipeComplete?.();
    }, COMPLETE_AFTER);
  };
  const leave = (direction: 1 | -1) => {
    'worklet';
    if (isLeaving.get()) return;
    isLeaving.set(true);
    x.set(withTiming(direction * width, out));
    scheduleOnRN(complete, direction);
  };

  const gesture = usePanGesture({
    enabled: !disableAllSwipe,
    activeOffsetX: [-12, 12],
    failOffsetY: [-12, 12],
    onUpdate: ({ translationX }) => {
      'worklet';
      if (isLeaving.get()) return;
      x.set(Math.max(disableToLeft ? 0 : -width, Math.min(translationX, disableToRight ? 0 : width)));
    },
    onDeactivate: ({ translationX, canceled }) => {
      'worklet';
      if (isLeaving.get()) return;
      if (!canceled && translationX < -THRESHOLD && !disableToLeft) leave(-1);
      else if (!canceled && translationX > THRESHOLD && !disableToRight) leave(1);
      else x.set(withTiming(0, back));
    },
  });

  return (
    <SwipeArea
      gesture={gesture}
      x={x}
      onLayout={(event) => setSize(event.nativeEvent.layout)}
      onPeek={(direction) => !isLeaving.get() && x.set(withTiming(direction * PEEK * width, back))}
      toRight={
        !disableAllSwipe &&
        !disableToRight && (
          <SwipeAction
            direction="right"
            iconMonochromeName={swipeToRight?.iconMonochromeName ?? 'icon.cross.delete'}
            label={swipeToRight?.label ?? translate('DS.ORGANISMS.ITEM_SWIPE_DELETE')}
            isLow={isLow}
            onPress={() => leave(1)}
          />
        )
      }
      toLeft={
        !disableAllSwipe &&
        !disableToLeft && (
          <SwipeAction
            direction="left"
            iconMonochromeName={swipeToLeft?.iconMonochromeName ?? 'icon.cross.visibility-check'}
            label={swipeToLeft?.label ?? translate('DS.ORGANISMS.ITEM_SWIPE_READ')}
            isLow={isLow}
            onPress={() => leave(-1)}
          />
        )
      }
    >
      {props.children}
    </SwipeArea>
  );
}
