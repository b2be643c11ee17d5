import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { sendMenuCommand } from '../../../menus/power';

/** Lets the robot sound. */
export function useSound() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  return () => dispatch(sendMenuCommand(macAddress, { findSound: '1' }));
}

/** The same, and on to the page that says so. */
export function useFindMe() {
  const sound = useSound();
  return () => {
    sound();
    NavigationService.navigate('FindMe');
  };
}
