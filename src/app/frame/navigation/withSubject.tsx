import { useIsFocused } from '@react-navigation/native';
import { useEffect, type ComponentType } from 'react';
import type { Subject } from '@/app/core/Subject';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { goHome } from './goHome';
import { hasParamsOf } from './model/subject';
import { useApplianceSubject } from './useApplianceSubject';

/** Goes back to the home, but only when the page has the focus: one below another page waits until it's shown again. */
export function LeadHome() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) goHome();
  }, [isFocused]);
  return null;
}

/**
 * Renders a page only while its subject exists. For another appliance it's mounted anew, so that no state is left over.
 */
export function withSubject(Page: ComponentType, subject: Subject): ComponentType {
  return function PageWithSubject() {
    const { params } = useKuvRoute();
    const { id, presence } = useApplianceSubject(subject, params);
    if (presence === 'missing' || !hasParamsOf(subject, params)) return <LeadHome />;
    return presence === 'there' && <Page key={id} />;
  };
}
