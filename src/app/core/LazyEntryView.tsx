import type { ComponentType, ReactNode } from 'react';
import type { LazyPoint } from './defineLazyPoint';
import { ErrorBoundary } from './ErrorBoundary';
import { useLazyEntry } from './useLazyEntry';

interface LazyEntryViewProps<Props, Key extends string> {
  point: LazyPoint<ComponentType<Props>, Key>;
  for: Key | undefined;
  props: Props;
  /** Rendered when no component is registered for the key. */
  fallback: ReactNode;
  /** Rendered when the component fails to load or to render. By default the fallback. */
  renderFailure?: (retry: () => void) => ReactNode;
  /** Rendered while the component loads. */
  placeholder?: ReactNode;
}

/** Renders the component that a subsystem has registered at a point for this key. */
export function LazyEntryView<Props extends object, Key extends string>(given: LazyEntryViewProps<Props, Key>) {
  const { point, for: key, props, fallback, renderFailure = () => fallback, placeholder = null } = given;
  const entry = useLazyEntry(point, key);
  if (entry.status === 'failed') return renderFailure(entry.retry);
  if (entry.status !== 'ready') return entry.status === 'loading' ? placeholder : fallback;
  return (
    <ErrorBoundary key={key} fallback={renderFailure}>
      <entry.value {...props} />
    </ErrorBoundary>
  );
}
