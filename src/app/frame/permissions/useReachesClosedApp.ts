import { Platform } from 'react-native';
import { usePermission } from './usePermission';

/** Whether notifications also appear while the app is closed, which they never do in a browser. */
export function useReachesClosedApp(): boolean {
  const { state = 'granted' } = usePermission('notifications');
  return Platform.OS !== 'web' && state === 'granted';
}
