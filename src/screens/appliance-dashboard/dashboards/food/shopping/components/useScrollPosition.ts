import { useCallback, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Whether a list is scrolled away from its top. */
export function useScrollPosition() {
  const [isScrolled, setIsScrolled] = useState(false);
  const handleScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => setIsScrolled(nativeEvent.contentOffset.y > 0),
    [],
  );
  return { isScrolled, handleScroll };
}
