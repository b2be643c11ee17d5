import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { GestureArea } from '@/_shared/design-system/components/sliders/GestureArea';
import { FirstSwipeButton } from './FirstSwipeButton';
import { swipedAction, type SwipeKind } from './model/swipedAction';
import { SecondSwipeButton } from './SecondSwipeButton';
import type { SwipeButtonsProps } from './SwipeButtonsProps';

export interface SwipeableRowProps extends SwipeKind, SwipeButtonsProps {
  triggerAction?: () => void;
  triggerSecondAction?: () => void;
  /** Told when a drag begins, and when it ends. */
  setStartSwipe?: (isSwiping: boolean) => void;
  children?: ReactNode;
}

/** How far the row makes way for the button behind it that has the focus. */
const PEEK = 110;

export function SwipeableRow(props: SwipeableRowProps) {
  const { swipeToRight = false, doubleAction = false, triggerAction, triggerSecondAction, setStartSwipe } = props;
  const goesLeft = !swipeToRight;
  const goesRight = swipeToRight || doubleAction;
  const translateX = useSharedValue(0);

  const gesture = usePanGesture({
    activeOffsetX: [-12, 12],
    failOffsetY: [-12, 12],
    onActivate: () => {
      'worklet';
      if (setStartSwipe) scheduleOnRN(setStartSwipe, true);
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      translateX.set(Math.max(goesLeft ? -Infinity : 0, Math.min(translationX, goesRight ? Infinity : 0)));
    },
    onDeactivate: ({ translationX, velocityX, canceled }) => {
      'worklet';
      const action = canceled ? undefined : swipedAction({ swipeToRight, doubleAction }, translationX, velocityX);
      if (action === 'first' && triggerAction) scheduleOnRN(triggerAction);
      if (action === 'second' && triggerSecondAction) scheduleOnRN(triggerSecondAction);
      translateX.set(withSpring(0));
      if (setStartSwipe) scheduleOnRN(setStartSwipe, false);
    },
  });

  const row = useAnimatedStyle(() => ({ transform: [{ translateX: translateX.get() }] }));
  // Screen readers pass over what is fully transparent.
  const left = useAnimatedStyle(() => ({ opacity: translateX.get() < 0 ? 1 : 0.01 }));
  const right = useAnimatedStyle(() => ({ opacity: translateX.get() > 0 ? 1 : 0.01 }));
  const peek = (distance: number) => translateX.set(withSpring(distance));

  return (
    <GestureArea gesture={gesture} touchAction="pan-y" style={styles.area}>
      <Animated.View style={[styles.row, row]}>{props.children}</Animated.View>
      {goesLeft && (
        <Animated.View style={[styles.ground, left]} onFocus={() => peek(-PEEK)} onBlur={() => peek(0)}>
          <CustomPressable accessibilityRole="button" onPress={() => triggerAction?.()} style={styles.button}>
            <FirstSwipeButton {...props} />
          </CustomPressable>
        </Animated.View>
      )}
      {goesRight && (
        <Animated.View style={[styles.ground, right]} onFocus={() => peek(PEEK)} onBlur={() => peek(0)}>
          <CustomPressable accessibilityRole="button" onPress={() => triggerSecondAction?.()} style={styles.button}>
            <SecondSwipeButton {...props} />
          </CustomPressable>
        </Animated.View>
      )}
    </GestureArea>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  row: { zIndex: 1 },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  button: { flex: 1 },
});
