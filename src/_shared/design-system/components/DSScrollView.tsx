import { useImperativeHandle, useRef, useState, type ComponentRef, type Ref } from 'react';
import { Platform, ScrollView, TextInput, type ScrollViewProps } from 'react-native';
import { useIsOnTop } from './overlay/windows';

type Scroller = ComponentRef<typeof ScrollView>;

const BELOW_FIELD = 16;

/** Scrolls to the focused field after the keyboard has taken a part of the height. */
function showFocusedField(scroller: Scroller | null, height: number) {
  const content = scroller?.getInnerViewRef();
  if (!content) return;
  TextInput.State.currentlyFocusedInput()?.measureLayout(content, (_x, y, _width, fieldHeight) => {
    const end = y + fieldHeight + BELOW_FIELD;
    if (end > height) scroller?.scrollTo({ y: end - height });
  });
}

/** A scroll view that can be focused and scrolled by keyboard when its content overflows. */
export function DSScrollView({
  ref,
  onLayout,
  onContentSizeChange,
  ...props
}: ScrollViewProps & { ref?: Ref<Scroller> }) {
  const scroller = useRef<Scroller>(null);
  useImperativeHandle(ref, () => scroller.current!, []);
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const isOnTop = useIsOnTop();
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={scroller}
      tabIndex={length > room + 1 ? 0 : undefined}
      onLayout={(event) => {
        const { width, height } = event.nativeEvent.layout;
        setRoom(props.horizontal ? width : height);
        // Android and browsers do that by themselves. The field may also be in a drawer, with this page below it.
        if (Platform.OS === 'ios' && !props.horizontal && height < room && isOnTop())
          showFocusedField(scroller.current, height);
        onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        setLength(props.horizontal ? width : height);
        onContentSizeChange?.(width, height);
      }}
    />
  );
}
