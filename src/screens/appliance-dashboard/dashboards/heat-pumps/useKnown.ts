import { useAppSelector } from '@/app/core/hooks';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';

/**
 * Those of the settings that the active heat pump reports or defines. It may refuse a command with any other. While its
 * definitions aren't loaded, none can be ruled out.
 */
export function useKnown<Name extends ParameterName>(names: readonly Name[]): readonly Name[] {
  const commands = useAppSelector(getActiveApplianceCommands);
  const reported = useFromAppliance((pump) => names.filter((name) => pump?.lastShadow?.parameters?.[name]));
  if (!commands) return names;
  const defined = commands.settings?.setParameters?.parameters;
  return names.filter((name) => defined?.[name] || reported.includes(name));
}
