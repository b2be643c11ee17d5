import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useSetting } from '@/appliances/hooks/useSetting';
import { getSettingsSetParameters } from '@/appliances/state/activeAppliance';
import { useReach } from '../../components/useReach';
import { canDrive } from '../../model/reach';
import type { Held } from '../model/HeldRow';

/** A setting stored on the active appliance. */
export function useHeldSetting({ name, originScreen }: Held) {
  const { value, state, choose } = useSetting(name);
  const definition = useAppSelector(getSettingsSetParameters)?.parameters?.[name];
  const reach = useReach();
  return {
    value,
    state,
    definition,
    disabledReason: canDrive(reach) ? undefined : translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`),
    choose: (chosen: string) => choose(chosen, { context: { originScreen } }),
  };
}
