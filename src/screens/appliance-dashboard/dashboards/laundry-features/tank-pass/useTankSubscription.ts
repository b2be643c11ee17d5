/*
 * Requests the subscription when the component mounts and hands out the stored result with a
 * function to ask again. The result is read from the slice by serial number.
 */
import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useDosivant } from '../../laundry/hooks/useDosivant';
import { tankPassSlice } from './state/tankPassSlice';

const { actions, selectors } = tankPassSlice;

/** Loads the active appliance's subscription, if it's in the tank pass. */
export function useTankSubscription() {
  const dispatch = useAppDispatch();
  const { isVeskoDosivant } = useDosivant();
  const serialNumber = useFromAppliance((appliance) => appliance?.serialNumber ?? '');
  const subscription = useAppSelector((state) => selectors.getDosivantSubscriptions(state)[serialNumber]);
  const retry = useCallback(() => {
    if (isVeskoDosivant) dispatch(actions.retrieveDosivantSubscription({ serialNumber }));
  }, [dispatch, isVeskoDosivant, serialNumber]);
  // The callback changes with the serial number and the tank pass status, so switching the
  // appliance loads again without a separate trigger.
  useEffect(retry, [retry]);
  return { subscription, retry };
}
