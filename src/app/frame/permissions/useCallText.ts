import { translate } from '@/app/core/translate';
import { useReachesClosedApp } from './useReachesClosedApp';

/** Completes a text that promises a notification: where none comes once the app is closed, it asks to keep it open. */
export function useCallText() {
  const reachesClosedApp = useReachesClosedApp();
  return (promise: string) => (reachesClosedApp ? promise : `${promise} ${translate('PERMISSIONS.KEEP_OPEN')}`);
}
