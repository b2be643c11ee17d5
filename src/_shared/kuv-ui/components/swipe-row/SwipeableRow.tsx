/*
 * Makes a row that can be dragged aside to trigger an action, with pressable buttons behind it for
 * the same actions. The pan gesture writes the row's offset to a shared value that SwipeArea gets,
 * and at the end swipedAction decides by distance and speed what to trigger. The gesture callbacks
 * are worklets on the UI thread, so they hand the caller's functions to the React Native thread
 * through scheduleOnRN.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { SwipeArea } from '@/_shared/design-system/components/items/SwipeArea';
import { FirstSwipeButton } from './FirstSwipeButton';
import { swipedAction, type SwipeKind } from './model/swipedAction';
import { SecondSwipeButton } from './SecondSwipeButton';
import type { SwipeButtonsProps } from './SwipeButtonsProps';

export interface SwipeableRowProps extends SwipeKind, SwipeButtonsProps {
  triggerAction?: () => void;
  triggerSecondAction?: () => void;
  /** Called with true when a drag begins, and with false when it ends. */
  setStartSwipe?: (isSwiping: boolean) => void;
  children?: ReactNode;
}

/** How far the row moves aside when the button behind it has the focus. */
const PEEK = 110;

/**
 * swipeToRight wins over doubleAction: with both set, the row goes only to the right, and
 * swipedAction decides the same way.
 */
export function SwipeableRow(props: SwipeableRowProps) {
  const { swipeToRight = false, doubleAction = false, triggerAction, triggerSecondAction, setStartSwipe } = props;
  const goesLeft = !swipeToRight;
  const goesRight = swipeToRight || doubleAction;
  const translateX = useSharedValue(0);
  const touchedAt = useSharedValue(0);
  // The gesture handler measures from where it was recognised, but a swipe is measured from the start of the touch.
  const lead = useSharedValue(0);

  // A drag must go 12 points sideways to start. If it goes 12 points up or down first, the gesture
  // fails, which leaves the touch to a scrolling list.
  const gesture = usePanGesture({
    activeOffsetX: [-12, 12],
    failOffsetY: [-12, 12],
    onBegin: ({ absoluteX }) => {
      'worklet';
      touchedAt.set(absoluteX);
    },
    onActivate: ({ absoluteX, translationX }) => {
      'worklet';
      // If the touch began at 300 and the gesture activates at 287 with a translation of 0, the
      // lead is -13. A later translation of -40 then counts as -53.
      lead.set(absoluteX - touchedAt.get() - translationX);
      if (setStartSwipe) scheduleOnRN(setStartSwipe, true);
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      const x = lead.get() + translationX;
      // Stops the row at 0 on a side without an action: if it goes only to the left, 30 becomes 0
      // and -30 stays.
      translateX.set(Math.max(goesLeft ? -Infinity : 0, Math.min(x, goesRight ? Infinity : 0)));
    },
    onDeactivate: ({ translationX, velocityX, canceled }) => {
      'worklet';
      const x = lead.get() + translationX;
      // Takes the distance before it is limited. A cancelled drag triggers nothing, but the steps
      // below still run.
      const action = canceled ? undefined : swipedAction({ swipeToRight, doubleAction }, x, velocityX);
      if (action === 'first' && triggerAction) scheduleOnRN(triggerAction);
      if (action === 'second' && triggerSecondAction) scheduleOnRN(triggerSecondAction);
      // The row springs back whether or not an action was triggered.
      translateX.set(withSpring(0));
      if (setStartSwipe) scheduleOnRN(setStartSwipe, false);
    },
  });

  return (
    <SwipeArea
      gesture={gesture}
      x={translateX}
      onPeek={(direction) => translateX.set(withSpring(direction * PEEK))}
      toLeft={
        goesLeft && (
          <CustomPressable onPress={() => triggerAction?.()} style={styles.button}>
            <FirstSwipeButton {...props} />
          </CustomPressable>
        )
      }
      toRight={
        goesRight && (
          <CustomPressable onPress={() => triggerSecondAction?.()} style={styles.button}>
            <SecondSwipeButton {...props} />
          </CustomPressable>
        )
      }
    >
      {props.children}
    </SwipeArea>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
