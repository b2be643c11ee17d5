/*
 * Joins a setting's value, its state, its definition in the appliance's dictionary and the reason
 * why it can't be changed now.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useSetting } from '@/appliances/hooks/useSetting';
import { getSettingsSetParameters } from '@/appliances/state/activeAppliance';
import { useOutOfReachReason } from '../../components/useOutOfReachReason';
import type { Held } from '../model/HeldRow';

/** A setting stored on the active appliance. */
export function useHeldSetting({ name, originScreen }: Held) {
  const { value, state, choose } = useSetting(name);
  const definition = useAppSelector(getSettingsSetParameters)?.parameters?.[name];
  return {
    value,
    state,
    definition,
    disabledReason: useOutOfReachReason(),
    // Adds the row's `originScreen` to each change, so that callers pass just the new value.
    choose: (chosen: string) => choose(chosen, { context: { originScreen } }),
  };
}
