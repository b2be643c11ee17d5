import type { ComponentType } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { ErrorBoundary } from '@/app/core/ErrorBoundary';
import { useAppSelector } from '@/app/core/hooks';
import { sessionSlice } from '@/app/frame/state/sessionSlice';

/** A part of the home that is loaded and rendered after the cards, in an error boundary that protects the cards. */
export function afterCards(name: string, load: () => Promise<ComponentType>, Placeholder?: ComponentType) {
  const Part = lazyPart(name, load, Placeholder);
  return function AfterCards() {
    const isTime = useAppSelector(sessionSlice.selectors.isHomeShown);
    if (!isTime) return Placeholder ? <Placeholder /> : null;
    return (
      <ErrorBoundary fallback={null}>
        <Part />
      </ErrorBoundary>
    );
  };
}
