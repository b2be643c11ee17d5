/*
 * Defers fetching a component until a wrapper is first visible, then shares the result with later
 * mounts.
 */
import { useEffect, useState, type ComponentType } from 'react';
import { keepLoading } from '../keepLoading';

/** A sheet or dialog whose code is loaded when it's first shown. */
export function lazyOverlay<Props extends { isVisible?: boolean }>(
  displayName: string,
  load: () => Promise<ComponentType<Props>>,
) {
  let loaded: ComponentType<Props> | undefined;

  function LazyOverlay(props: Props) {
    const [Overlay, setOverlay] = useState(() => loaded);
    // Without an `isVisible` prop the overlay counts as shown.
    const isWanted = !Overlay && props.isVisible !== false;

    useEffect(() => {
      if (!isWanted) return undefined;
      return keepLoading(displayName, load, (component) => {
        loaded = component;
        // React would call a bare component as a state updater.
        setOverlay(() => component);
      });
    }, [isWanted]);

    return Overlay ? <Overlay {...props} /> : null;
  }
  LazyOverlay.displayName = displayName;
  return LazyOverlay;
}
