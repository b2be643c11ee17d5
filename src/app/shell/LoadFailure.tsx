import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { FailureView } from '@/app/core/FailureView';

/** Instead of a screen whose code couldn't be loaded: in a browser, usually for want of a connection. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <FailureView isScreen onRetry={onRetry} title={useIsOffline() ? 'DS.PAGE.OFFLINE_TITLE' : undefined} />
);
