import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Whether the page that this is on is in sight, and its tab open. Outside the pages it always is. */
export function useInSight(): boolean {
  const page = use(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const ends = [page?.addListener('focus', onChange), page?.addListener('blur', onChange)];
      return () => ends.forEach((end) => end?.());
    },
    [page],
  );
  const isInSight = () => page?.isFocused() ?? true;
  return useSyncExternalStore(subscribe, isInSight, isInSight);
}
