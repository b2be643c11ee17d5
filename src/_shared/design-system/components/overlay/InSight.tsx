import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore, type ContextType, type ReactNode } from 'react';

type Navigation = NonNullable<ContextType<typeof NavigationContext>>;

/** The page around a tab, as a tab's popup may be asked for from another tab. */
function pageOf(navigation: Navigation): Navigation {
  const parent = navigation.getParent<Navigation>();
  return parent ? pageOf(parent) : navigation;
}

function OfPage({ page, children }: { page: Navigation; children: ReactNode }) {
  const subscribe = useCallback(
    (onChange: () => void) => {
      const ends = [page.addListener('focus', onChange), page.addListener('blur', onChange)];
      return () => ends.forEach((end) => end());
    },
    [page],
  );
  return useSyncExternalStore(subscribe, () => page.isFocused()) ? children : null;
}

/**
 * Renders what lies over the window only while its own page is in sight: another one may be opened from outside, by a
 * link or a notice. Outside the pages it's always rendered.
 */
export function InSight({ children }: { children: ReactNode }) {
  const navigation = use(NavigationContext);
  return navigation ? <OfPage page={pageOf(navigation)}>{children}</OfPage> : children;
}
