import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useSetting } from '@/appliances/hooks/useSetting';
import { getSettingsSetParameters } from '@/appliances/state/activeAppliance';
import { useReach } from '../../components/useReach';
import { canDrive } from '../../model/reach';
import type { Held } from '../model/HeldRow';

/** A setting stored on the active appliance. Its command has only this parameter and the ancillary ones. */
export function useHeldSetting({ name, originScreen }: Held) {
  const { value, state, choose } = useSetting(name);
  const command = useAppSelector(getSettingsSetParameters);
  const reach = useReach();
  const definition = command?.parameters?.[name];
  return {
    value,
    state,
    definition,
    disabledReason: canDrive(reach) ? undefined : translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`),
    choose: (chosen: string) =>
      choose(chosen, {
        definition: { parameters: { [name]: definition }, ancillaryParameters: command?.ancillaryParameters },
        context: { originScreen },
      }),
  };
}
