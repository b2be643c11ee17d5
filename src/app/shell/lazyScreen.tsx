/*
 * Turns screen entries into components that fetch their code when they are first rendered, and
 * lets others fetch it earlier. Opening and preloading both go through bringPage, which keeps the
 * finished page, with its header and subject, for each entry. Two weak maps use the entry object
 * itself as key, so an entry that is copied counts as a new screen and is loaded again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type ComponentType } from 'react';
import { LoadingPage } from '@/_shared/design-system/components/page/LoadingPage';
import { PageShield } from '@/_shared/design-system/components/taps/Shield';
import { ErrorBoundary } from '@/app/core/ErrorBoundary';
import { logger } from '@/app/core/logger';
import { registeredScreens } from '@/app/core/registeredScreens';
import type { ScreenEntry } from '@/app/core/Subsystem';
import { useLanguageContext } from '@/app/frame/translations/LanguageContext';
import { pageHold } from '@/platform/page-hold/pageHold';
import { LoadFailure } from './LoadFailure';
import { getScreens } from './screens';

type Wrap = (page: ComponentType) => ComponentType;

async function underHeader({ header }: ScreenEntry): Promise<Wrap> {
  if (!header) return (page) => page;
  const [ownHeader, { withHeader, preloadHeader }] = await Promise.all([
    header(),
    import('@/app/frame/headers/withHeader'),
  ]);
  // The page waits for this too, so a header that fails makes the whole screen fail.
  await preloadHeader(ownHeader);
  return (page) => withHeader(page, ownHeader);
}

async function aboutSubject({ subject }: ScreenEntry): Promise<Wrap> {
  if (!subject) return (page) => page;
  const { withSubject } = await import('@/app/frame/navigation/withSubject');
  return (page) => withSubject(page, subject);
}

/**
 * Leaving the screen unmounts the page, so its local state is lost and it starts afresh on return.
 */
const whileFocused: Wrap = (Page) =>
  function PageWhileFocused() {
    return useIsFocused() && <Page />;
  };

async function loadPage(entry: ScreenEntry): Promise<ComponentType> {
  const [page, addHeader, addSubject] = await Promise.all([entry.load(), underHeader(entry), aboutSubject(entry)]);
  // The focus check is innermost: on blur only the page goes, while header and subject stay
  // mounted.
  return addSubject(addHeader(entry.unmountOnBlur ? whileFocused(page) : page));
}

/**
 * The navigator asks for the component at each render. A new function each time would be another
 * component to React, which would unmount the open screen.
 */
const made = new WeakMap<ScreenEntry, ComponentType>();
const loadedPages = new WeakMap<ScreenEntry, ComponentType>();

async function bringPage(entry: ScreenEntry): Promise<ComponentType> {
  const page = loadedPages.get(entry) ?? (await loadPage(entry));
  // Reached only after success, so a failed load leaves nothing behind and the next call tries
  // again.
  loadedPages.set(entry, page);
  return page;
}

/** Loads a screen's code before it's opened. A failure is ignored here: opening the screen tries again and shows it. */
export async function preloadScreen(name: string): Promise<void> {
  const entry = getScreens()[name];
  if (entry) await bringPage(entry).catch(() => undefined);
}

/**
 * A screen that is loaded when it's first opened, inside an error boundary. A change of language mounts it anew: texts
 * are looked up while rendering, and memoised components wouldn't render again.
 */
export function lazyScreen(entry: ScreenEntry): ComponentType {
  const known = made.get(entry);
  if (known) return known;

  function LazyScreen() {
    const { language } = useLanguageContext();
    // A preloaded page is found here and renders at once, without the loading page.
    const [Loaded, setLoaded] = useState(() => loadedPages.get(entry));
    const [attempt, setAttempt] = useState(0);
    const [failed, setFailed] = useState(false);

    useEffect(() => {
      if (Loaded) return;
      let left = false;
      setFailed(false);
      bringPage(entry).then(
        (component) => {
          // Wrapped in a function, because React would call a bare component as an updater of the
          // state.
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
    }, [attempt, Loaded]);

    const retry = () => {
      // The new number makes the effect run again. The check below still sees the old one: 0 at
      // the first click, 1 at the second, which is when the page is reloaded.
      setAttempt(attempt + 1);
      // After a release, a page that was open before asks for scripts that are gone.
      if (attempt > 0) pageHold.reload();
    };
    if (failed) return <LoadFailure onRetry={retry} />;
    // A transparent modal shows nothing while it loads, since a loading page would hide the screen
    // beneath it.
    if (!Loaded) return entry.presentation === 'transparentModal' ? null : <LoadingPage />;
    return (
      <>
        <ErrorBoundary isScreen>
          <Loaded key={language} />
        </ErrorBoundary>
        <PageShield />
      </>
    );
  }

  made.set(entry, LazyScreen);
  return LazyScreen;
}

export const screensForTabs = registeredScreens.with({
  of(name) {
    const entry = getScreens()[name];
    return entry && lazyScreen(entry);
  },
  preload: preloadScreen,
});
