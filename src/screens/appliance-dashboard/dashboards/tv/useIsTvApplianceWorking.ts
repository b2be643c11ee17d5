/*
 * Connects a power button to the store: the state follows the appliance's reported status, and a
 * press dispatches toggleTv. A press doesn't change the state by itself, so the button follows
 * once a new status arrives.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { Appliance } from '@/appliances/model/Appliance';
import { useInfoToast } from '../../menus/useInfoToast';
import { isTvWorking } from './model/TvStatus';
import { toggleTv } from './toggleTv';

/** Whether a TV is on, and the handler of its power button. */
export function useIsTvApplianceWorking({ appliance }: { appliance?: Pick<Appliance, 'macAddress'> }) {
  // The hooks below need an address on every render, so a missing appliance becomes an empty one.
  const macAddress = appliance?.macAddress ?? '';
  const dispatch = useAppDispatch();
  const toast = useInfoToast();
  return {
    isApplianceWorking: useFromAppliance(isTvWorking, macAddress),
    onActionBtnPress: () => dispatch(toggleTv(macAddress, toast)),
  };
}
