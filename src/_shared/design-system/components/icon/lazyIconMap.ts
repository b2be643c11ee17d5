import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/app/core/createEmitter';
import { logger } from '@/app/core/logger';
import type { IconMap } from '../../model/IconMap';

/**
 * Creates a hook that returns a map of drawings. The maps are large, so each is loaded when one of its icons is first
 * shown.
 */
export function lazyIconMap(load: () => Promise<IconMap>) {
  let map: IconMap | undefined;
  let loading = false;
  const changes = createEmitter();

  const loadOnce = async () => {
    if (map || loading) return;
    loading = true;
    try {
      map = await load();
      changes.emit();
    } catch (error) {
      // The next icon that is mounted tries again.
      logger.warn('The icons could not be loaded', error);
    }
    loading = false;
  };

  const subscribe = (listener: () => void) => {
    void loadOnce();
    return changes.subscribe(listener);
  };
  const getMap = () => map;
  return () => useSyncExternalStore(subscribe, getMap, getMap);
}
