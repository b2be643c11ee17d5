import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useState, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useKeepClear } from '../sheet/sheetClearance';

/** Like `useIsFocused`, but also works where no page is around it. */
function useIsInFront() {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      const ends = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, listener));
      return () => ends.forEach((end) => end?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

/**
 * Keeps toasts above the foot of the open page, as they would cover its buttons. Returns the `onLayout` of the foot's
 * view.
 */
export function useKeepFootClear() {
  const [height, setHeight] = useState(0);
  useKeepClear(useIsInFront(), height, height);
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
}
