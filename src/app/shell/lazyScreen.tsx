import { useEffect, useState, type ComponentType } from 'react';
import { ErrorBoundary } from '@/app/core/ErrorBoundary';
import { FailureView } from '@/app/core/FailureView';
import { logger } from '@/app/core/logger';
import type { ScreenEntry } from '@/app/core/Subsystem';
import { useLanguageContext } from '@/app/frame/translations/LanguageContext';

async function loadPage({ load, header }: ScreenEntry): Promise<ComponentType> {
  if (!header) return load();
  const [page, ownHeader, { withHeader }] = await Promise.all([
    load(),
    header(),
    import('@/app/frame/headers/withHeader'),
  ]);
  return withHeader(page, ownHeader);
}

const made = new WeakMap<ScreenEntry, ComponentType>();

/**
 * A screen that is loaded when it is first opened, and whose failure leaves the rest of the app alive. With another
 * language it begins afresh: texts are looked up while drawing, and what hasn't changed isn't drawn.
 */
export function lazyScreen(entry: ScreenEntry): ComponentType {
  const known = made.get(entry);
  if (known) return known;

  let loaded: ComponentType | undefined;

  function LazyScreen() {
    const { language } = useLanguageContext();
    const [Loaded, setLoaded] = useState<ComponentType | undefined>(() => loaded);
    const [attempt, setAttempt] = useState(0);
    const [failed, setFailed] = useState(false);

    useEffect(() => {
      if (loaded) return;
      let left = false;
      setFailed(false);
      loadPage(entry).then(
        (component) => {
          loaded = component;
          if (!left) setLoaded(() => component);
        },
        (error: unknown) => {
          logger.error('[route] the screen could not be loaded', error);
          if (!left) setFailed(true);
        },
      );
      return () => {
        left = true;
      };
    }, [attempt]);

    if (failed) return <FailureView onRetry={() => setAttempt(attempt + 1)} />;
    return <ErrorBoundary>{Loaded && <Loaded key={language} />}</ErrorBoundary>;
  }

  made.set(entry, LazyScreen);
  return LazyScreen;
}
