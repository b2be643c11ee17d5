import { translate } from '@/app/core/translate';
import { useReachesClosedApp, type Caller } from './useReachesClosedApp';

/** Completes a text that promises a notification: where none comes once the app is closed, it asks to keep it open. */
export function useCallText(caller?: Caller) {
  const reachesClosedApp = useReachesClosedApp(caller);
  return (promise: string) => (reachesClosedApp ? promise : `${promise} ${translate('PERMISSIONS.KEEP_OPEN')}`);
}
