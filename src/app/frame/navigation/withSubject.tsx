import { NavigationRouteContext, useIsFocused, useRoute } from '@react-navigation/native';
import { lazy, Suspense, type ComponentType } from 'react';
import type { Subject } from '@/app/core/Subject';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useWhen } from '@/app/core/useWhen';
import { goHome } from './goHome';
import { hasParamsOf, withNumbers } from './model/subject';
import { useApplianceSubject } from './useApplianceSubject';

/** Goes back to the home, but only when the page has the focus: one below another page waits until it's shown again. */
export function LeadHome() {
  const isFocused = useIsFocused();
  useWhen(isFocused, goHome);
  return null;
}

/** Suspends: what was drawn in its place rests with its state. */
export const Rest = lazy(() => new Promise<never>(() => {}));

/**
 * Renders a page only while its subject exists. For another appliance it's mounted anew, so that no state is left over.
 * A page that is covered by one of another appliance rests: it's neither rendered for that one, nor loses its state.
 */
export function withSubject(Page: ComponentType, subject: Subject): ComponentType {
  return function PageWithSubject() {
    const route = useRoute();
    const given = useKuvRoute().params;
    const params = withNumbers(subject, given);
    const { key, presence, isOther } = useApplianceSubject(subject, given);
    if ((presence === 'missing' && !isOther) || !hasParamsOf(subject, params)) return <LeadHome />;
    return (
      <Suspense>
        {isOther || presence === 'coming' ? (
          <Rest />
        ) : (
          <NavigationRouteContext value={{ ...route, params }}>
            <Page key={key} />
          </NavigationRouteContext>
        )}
      </Suspense>
    );
  };
}
