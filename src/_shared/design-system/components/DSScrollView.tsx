import { useState, type ComponentRef, type Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** A scroll view that can be focused and scrolled by keyboard when its content overflows. */
export function DSScrollView({
  onLayout,
  onContentSizeChange,
  ...props
}: ScrollViewProps & { ref?: Ref<ComponentRef<typeof ScrollView>> }) {
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      tabIndex={contentHeight > height + 1 ? 0 : undefined}
      onLayout={(event) => {
        setHeight(event.nativeEvent.layout.height);
        onLayout?.(event);
      }}
      onContentSizeChange={(width, newHeight) => {
        setContentHeight(newHeight);
        onContentSizeChange?.(width, newHeight);
      }}
    />
  );
}
