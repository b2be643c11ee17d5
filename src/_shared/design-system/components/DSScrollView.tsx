import { useState, type ComponentRef, type Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** A scroll view that can be focused and scrolled by keyboard when its content overflows. */
export function DSScrollView({
  onLayout,
  onContentSizeChange,
  ...props
}: ScrollViewProps & { ref?: Ref<ComponentRef<typeof ScrollView>> }) {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      tabIndex={length > room + 1 ? 0 : undefined}
      onLayout={(event) => {
        const { width, height } = event.nativeEvent.layout;
        setRoom(props.horizontal ? width : height);
        onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        setLength(props.horizontal ? width : height);
        onContentSizeChange?.(width, height);
      }}
    />
  );
}
