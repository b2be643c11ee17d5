import { useEffect, useEffectEvent, useState, type ComponentRef, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { ariaProps, type Accessibility } from '../model/ariaProps';
import { pressBySpace } from './pressBySpace';

export interface CustomPressableProps extends Accessibility {
  onPress: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The layer that lies over the content while a finger is down. */
  pressableStyle?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
  isPressed?: boolean;
  setIsPressed?: (isPressed: boolean) => void;
  onLayout?: ViewProps['onLayout'];
  testID?: string;
  ref?: Ref<ComponentRef<typeof View>>;
  children?: ReactNode;
}

/** The press element under every button and row. However small it looks, a finger finds 44 points square. */
export function CustomPressable({
  onPress,
  onLongPress,
  style,
  pressableStyle,
  isDisabled = false,
  isPressed = false,
  setIsPressed,
  onLayout,
  testID,
  ref,
  children,
  accessibilityState,
  ...accessibility
}: CustomPressableProps) {
  const [pressed, setPressed] = useState(isPressed);

  const tellPressed = useEffectEvent(() => setIsPressed?.(pressed));
  useEffect(() => tellPressed(), [pressed]);

  return (
    <Pressable
      {...ariaProps({ ...accessibility, accessibilityState: { ...accessibilityState, disabled: isDisabled } })}
      {...(!isDisabled && pressBySpace(accessibility.accessibilityRole, onPress))}
      ref={ref}
      testID={testID}
      onLayout={onLayout}
      disabled={isDisabled}
      onPress={onPress}
      onLongPress={onLongPress}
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
