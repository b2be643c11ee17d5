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
  /** The CSS `touch-action`: in which direction the browser may still scroll when a touch starts here. */
  touchAction?: 'none' | 'pan-x' | 'pan-y';
  onLayout?: ViewProps['onLayout'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** An area that handles a gesture. It also works in sheets and dialogs, which are separate windows on phones. */
export const GestureArea = ({ gesture, touchAction, onLayout, style, children }: GestureAreaProps) => (
  <GestureHandlerRootView style={{ flexGrow: 0 }}>
    {/* The cast is needed since the library's types accept only one kind of gesture at a time. */}
    <GestureDetector gesture={gesture as never} touchAction={touchAction}>
      <View {...({ dataSet: { touch: touchAction } } as object)} collapsable={false} onLayout={onLayout} style={style}>
        {children}
      </View>
    </GestureDetector>
  </GestureHandlerRootView>
);
