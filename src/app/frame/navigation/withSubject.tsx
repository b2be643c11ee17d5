import { useIsFocused } from '@react-navigation/native';
import { useEffect, type ComponentType } from 'react';
import type { Subject } from '@/app/core/Subject';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { goHome } from './goHome';
import { hasParamsOf } from './model/subject';
import { useApplianceSubject } from './useApplianceSubject';

/** A page that lies below another one leads nobody away before they return to it. */
export function LeadHome() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) goHome();
  }, [isFocused]);
  return null;
}

/** Draws a page while its subject is there. With another appliance it begins afresh, and keeps nothing of the former. */
export function withSubject(Page: ComponentType, subject: Subject): ComponentType {
  return function PageWithSubject() {
    const { params } = useKuvRoute();
    const { id, presence } = useApplianceSubject(subject, params);
    if (presence === 'missing' || !hasParamsOf(subject, params)) return <LeadHome />;
    return presence === 'there' && <Page key={id} />;
  };
}
