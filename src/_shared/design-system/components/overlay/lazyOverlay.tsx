import { useEffect, useState, type ComponentType } from 'react';
import { logger } from '@/app/core/logger';

/** A sheet or dialog whose code is loaded when it's first shown. */
export function lazyOverlay<Props extends { isVisible?: boolean }>(
  displayName: string,
  load: () => Promise<ComponentType<Props>>,
) {
  let loaded: ComponentType<Props> | undefined;

  function LazyOverlay(props: Props) {
    const [Overlay, setOverlay] = useState(() => loaded);
    const isWanted = !Overlay && props.isVisible !== false;

    useEffect(() => {
      if (!isWanted) return;
      load().then(
        (component) => {
          loaded = component;
          setOverlay(() => component);
        },
        (error: unknown) => logger.error(`${displayName} could not be loaded`, error),
      );
    }, [isWanted]);

    return Overlay ? <Overlay {...props} /> : null;
  }
  LazyOverlay.displayName = displayName;
  return LazyOverlay;
}
