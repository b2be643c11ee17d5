import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

const never = () => {};

/** Whether the page that this is on is in sight, and its tab open. Outside the pages it always is. */
export function useInSight(): boolean {
  const page = use(NavigationContext);
  const navigator = use(NavigationContainerRefContext);
  // A tab that is left at the same moment as its page gets no "blur" event.
  const subscribe = useCallback(
    (onChange: () => void) => navigator?.addListener('state', onChange) ?? never,
    [navigator],
  );
  const isInSight = () => page?.isFocused() ?? true;
  return useSyncExternalStore(subscribe, isInSight, isInSight);
}
