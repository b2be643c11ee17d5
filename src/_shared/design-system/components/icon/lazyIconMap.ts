import { useSyncExternalStore } from 'react';
import { logger } from '@/app/core/logger';
import type { IconMap } from '../../model/IconMap';

/**
 * Creates a hook that returns a map of drawings. The maps are large, so each is loaded when one of its icons is first
 * shown.
 */
export function lazyIconMap(load: () => Promise<IconMap>) {
  let map: IconMap | undefined;
  let loading = false;
  const listeners = new Set<() => void>();

  const loadOnce = async () => {
    if (map || loading) return;
    loading = true;
    try {
      map = await load();
      listeners.forEach((listener) => listener());
    } catch (error) {
      // The next icon that is mounted tries again.
      logger.warn('The icons could not be loaded', error);
    }
    loading = false;
  };

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    void loadOnce();
    return () => void listeners.delete(listener);
  };
  const getMap = () => map;
  return () => useSyncExternalStore(subscribe, getMap, getMap);
}
