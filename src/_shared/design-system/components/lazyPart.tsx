/*
 * Builds a component that starts loading in an effect after its first render. The result is shared
 * by every instance made from one `lazyPart` call, while each instance has its own state for
 * switching over from the fallback.
 */
import { useEffect, useState, type ComponentType } from 'react';
import { keepLoading } from './keepLoading';
import { exchange } from './taps/exchange';

/** A component whose code is loaded when it's first rendered. Until then `Fallback` is shown. */
export function lazyPart<Props extends object>(
  displayName: string,
  load: () => Promise<ComponentType<Props>>,
  Fallback?: ComponentType<Props>,
) {
  // Once this is set, instances mounted later start with the part and skip the fallback.
  let loaded: ComponentType<Props> | undefined;

  function LazyPart(props: Props) {
    const [Part, setPart] = useState(() => loaded);

    useEffect(() => {
      if (Part) return undefined;
      return keepLoading(displayName, load, (component) => {
        loaded = component;
        // The component is wrapped in a function because React would call a bare one as a state
        // updater.
        const show = () => setPart(() => component);
        if (Fallback) exchange(show);
        else show();
      });
    }, [Part]);

    if (Part) return <Part {...props} />;
    return Fallback ? <Fallback {...props} /> : null;
  }
  LazyPart.displayName = displayName;
  return LazyPart;
}
