import type { ComponentType, ReactNode } from 'react';
import type { LazyPoint } from './defineLazyPoint';
import { ErrorBoundary } from './ErrorBoundary';
import { useLazyEntry } from './useLazyEntry';

interface LazyEntryViewProps<Props, Key extends string> {
  point: LazyPoint<ComponentType<Props>, Key>;
  for: Key | undefined;
  props: Props;
  /** Rendered when no component is registered for the key, or when it fails to load or to render. */
  fallback: ReactNode;
  /** Rendered while the component loads. */
  placeholder?: ReactNode;
}

/** Renders the component that a subsystem has registered at a point for this key. */
export function LazyEntryView<Props extends object, Key extends string>(given: LazyEntryViewProps<Props, Key>) {
  const { point, for: key, props, fallback, placeholder = null } = given;
  const { status, value: Entry } = useLazyEntry(point, key);
  if (!Entry) return status === 'loading' ? placeholder : fallback;
  return (
    <ErrorBoundary key={key} fallback={fallback}>
      <Entry {...props} />
    </ErrorBoundary>
  );
}
