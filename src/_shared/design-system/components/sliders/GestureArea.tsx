import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import {
  GestureDetector,
  GestureHandlerRootView,
  type ComposedGesture,
  type ManualGesture,
  type PanGesture,
} from 'react-native-gesture-handler';

interface GestureAreaProps {
  gesture: PanGesture | ManualGesture | ComposedGesture;
  /** Which way a browser still scrolls when the finger begins here. */
  touchAction?: 'none' | 'pan-x' | 'pan-y';
  onLayout?: ViewProps['onLayout'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A place that follows the finger. It works in sheets and dialogs too, which are windows of their own on phones. */
export const GestureArea = ({ gesture, touchAction, onLayout, style, children }: GestureAreaProps) => (
  <GestureHandlerRootView style={{ flexGrow: 0 }}>
    {/* The library's types know one kind of gesture at a time. */}
    <GestureDetector gesture={gesture as never} touchAction={touchAction}>
      <View collapsable={false} onLayout={onLayout} style={style}>
        {children}
      </View>
    </GestureDetector>
  </GestureHandlerRootView>
);
