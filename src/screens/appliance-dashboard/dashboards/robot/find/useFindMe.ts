import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { sendMenuCommand } from '../../../menus/power';

/** Makes the robot play a sound. */
export function useSound() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  return () => dispatch(sendMenuCommand(macAddress, { findSound: '1' }));
}

/** Makes the robot play a sound, and opens the page about that. */
export function useFindMe() {
  const sound = useSound();
  return () => {
    sound();
    NavigationService.navigate('FindMe');
  };
}
