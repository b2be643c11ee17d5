import type { ComponentType, ReactNode } from 'react';
import type { LazyPoint } from './defineLazyPoint';
import { ErrorBoundary } from './ErrorBoundary';
import { useLazyEntry } from './useLazyEntry';

interface LazyEntryViewProps<Props, Key extends string> {
  point: LazyPoint<ComponentType<Props>, Key>;
  for: Key | undefined;
  props: Props;
  /** Stands where nobody has brought a component, and where that can't be loaded or drawn. */
  fallback: ReactNode;
  /** Stands while it loads. */
  placeholder?: ReactNode;
}

/** The component that a subsystem has brought to a point for this key. */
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
