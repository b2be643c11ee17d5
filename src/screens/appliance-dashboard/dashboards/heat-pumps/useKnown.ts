import { useAppSelector } from '@/app/core/hooks';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { getSettingsSetParameters } from '@/appliances/state/activeAppliance';

/** Those of the settings that the active heat pump reports or defines. It may refuse a command with any other. */
export function useKnown<Name extends ParameterName>(names: readonly Name[]): readonly Name[] {
  const defined = useAppSelector((state) => getSettingsSetParameters(state)?.parameters);
  const reported = useFromAppliance((pump) => names.filter((name) => pump?.lastShadow?.parameters?.[name]));
  return names.filter((name) => defined?.[name] || reported.includes(name));
}
