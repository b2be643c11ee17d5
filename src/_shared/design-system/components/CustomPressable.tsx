/*
 * Wraps React Native's `Pressable` so that touches, keys and screen reader taps all end in the
 * same `answer`, which either calls `onPress` or tells why the control is disabled. The pressed
 * state is kept here, shown as an overlay and reported to the parent through an effect.
 */
import { use, useEffect, useEffectEvent, useState, type ComponentRef, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { endWaiting } from '@/app/core/awaitOpening';
import { ariaProps, type Accessibility } from '../model/ariaProps';
import { pressByKey } from './pressByKey';
import { noteTap } from './taps/recent';
import { useTakesRepeatedTaps } from './taps/RepeatedTaps';
import { TellReasonContext } from './TellReasonContext';

export interface CustomPressableProps extends Accessibility {
  onPress: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The style of the overlay that is shown while it's pressed. */
  pressableStyle?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. The element then stays focusable for keyboards and screen readers. */
  disabledReason?: string;
  /**
   * Only the initial state: a later change of this property has no effect.
   */
  isPressed?: boolean;
  setIsPressed?: (isPressed: boolean) => void;
  onLayout?: ViewProps['onLayout'];
  testID?: string;
  ref?: Ref<ComponentRef<typeof View>>;
  children?: ReactNode;
}

/** The pressable under every button and row. Its touch area is at least 44 points square. */
export function CustomPressable({
  onPress,
  onLongPress,
  style,
  pressableStyle,
  isDisabled = false,
  disabledReason,
  isPressed = false,
  setIsPressed,
  onLayout,
  testID,
  ref,
  children,
  accessibilityRole = 'button',
  accessibilityState,
  ...accessibility
}: CustomPressableProps) {
  const [pressed, setPressed] = useState(isPressed);

  const tellReason = use(TellReasonContext);
  // A reason without `isDisabled` is ignored. A disabled control with a reason still reacts to
  // presses, and one without a reason, or with an empty one, is deaf.
  const reason = isDisabled ? disabledReason : undefined;
  const isDeaf = isDisabled && !reason;
  const answer = () => {
    endWaiting();
    if (reason) tellReason(reason);
    else onPress();
  };

  const takesRepeatedTaps = useTakesRepeatedTaps();

  // An effect event reads the latest `setIsPressed`, so a new callback doesn't run the effect
  // again. The effect also runs on mount, so the parent is told the initial state too.
  const tellPressed = useEffectEvent(() => setIsPressed?.(pressed));
  useEffect(() => tellPressed(), [pressed]);

  return (
    <Pressable
      {...ariaProps({
        ...accessibility,
        accessibilityRole,
        accessibilityHint: reason ?? accessibility.accessibilityHint,
        accessibilityState: { ...accessibilityState, disabled: isDeaf },
      })}
      {...(!isDeaf && pressByKey(accessibilityRole, answer))}
      ref={ref}
      testID={testID}
      onLayout={onLayout}
      disabled={isDeaf}
      onPress={(event) => {
        // Only presses that come through `onPress` are noted, not those from `pressByKey` or
        // `onAccessibilityTap`.
        if (!takesRepeatedTaps) noteTap(event);
        answer();
      }}
      // Without it VoiceOver touches the middle of the element, where another one may lie above it.
      onAccessibilityTap={() => !isDeaf && answer()}
      onLongPress={isDisabled ? undefined : onLongPress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={style}
    >
      <View style={styles.target} />
      {children}
      {pressed && !isDisabled && <View style={[styles.layer, pressableStyle]} />}
    </Pressable>
  );
}

CustomPressable.displayName = 'CustomPressable';

/**
 * The target is centred on the control and may stick out of it. On one of 24 by 24 points it
 * starts at 12 - 22 = -10, so it reaches 10 points beyond each side.
 */
const styles = StyleSheet.create({
  target: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: 44,
    minHeight: 44,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
