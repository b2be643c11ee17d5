import { Platform } from 'react-native';
import { useAppSelector } from '@/app/core/hooks';
import { sessionSlice } from '../state/sessionSlice';
import { usePermission } from './usePermission';

/** Who sends a notification: the cloud, or the phone itself, as at a timer's end. */
export type Caller = 'cloud' | 'phone';

/** Whether notifications also appear while the app is closed, which they never do in a browser. */
export function useReachesClosedApp(caller: Caller = 'cloud'): boolean {
  const { state = 'granted' } = usePermission('notifications');
  const lacksPush = useAppSelector(sessionSlice.selectors.lacksPush);
  return Platform.OS !== 'web' && state === 'granted' && !(lacksPush && caller === 'cloud');
}
