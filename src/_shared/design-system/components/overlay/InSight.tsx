import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore, type ContextType, type ReactNode } from 'react';

type Navigation = NonNullable<ContextType<typeof NavigationContext>>;

/** The page around a tab, as a tab's popup may be asked for from another tab. */
function pageOf(navigation: Navigation): Navigation {
  const parent = navigation.getParent<Navigation>();
  return parent ? pageOf(parent) : navigation;
}

interface InSightProps {
  children: ReactNode;
  /** Rendered while the page is covered. */
  meanwhile?: ReactNode;
}

function OfPage({ page, children, meanwhile }: InSightProps & { page: Navigation }) {
  const subscribe = useCallback(
    (onChange: () => void) => {
      const ends = [page.addListener('focus', onChange), page.addListener('blur', onChange)];
      return () => ends.forEach((end) => end());
    },
    [page],
  );
  return useSyncExternalStore(subscribe, () => page.isFocused()) ? children : meanwhile;
}

/**
 * Renders what lies over the window only while its own page is in sight: another one may be opened from outside, by a
 * link or a notice. Outside the pages it's always rendered.
 */
export function InSight({ children, meanwhile }: InSightProps) {
  const navigation = use(NavigationContext);
  if (!navigation) return children;
  return (
    <OfPage page={pageOf(navigation)} meanwhile={meanwhile}>
      {children}
    </OfPage>
  );
}
