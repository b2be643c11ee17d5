/*
 * Gathers what the store knows of the active cellar into the values a zone shows. useZone reads
 * the settings, which may still be pending, and passes the code, the time of the report and the
 * last command to mapTempToWcCommand, which picks the program from those of useWinePrograms.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { takenCommand } from './model/lastPrograms';
import { getWCPrograms, mapTempToWcCommand } from './model/winePrograms';
import { zoneNames, type WCSection } from './model/zones';
import { getLastPrograms } from './state/getLastPrograms';

/** The active cellar's programs. */
export function useWinePrograms() {
  const macAddress = useMacAddress();
  return getWCPrograms(useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, macAddress)));
}

/** A zone of the active cellar with its current or pending values. Temperatures are in the cellar's format. */
export function useZone(section: WCSection) {
  const names = zoneNames[section];
  const macAddress = useMacAddress();
  const programs = useWinePrograms();
  const target = useSetting(names.target);
  const code = useSetting(names.program);
  // Taken from the temperature, not from the code, as the codes of some programs are never
  // reported.
  const reportedAt = useFromAppliance((cellar) => cellar?.lastShadow?.parameters?.[names.target]?.lastUpdate);
  const last = useAppSelector((state) => getLastPrograms(state, macAddress)[section]);
  // While the temperature is pending, the command just sent counts, although the cellar still
  // reports the old value. Otherwise takenCommand checks it against the shown temperature, so a
  // program that never arrived gives way to the former one.
  const lastCommand = target.state === 'waiting' ? last : takenCommand(last, target.value);
  return {
    target: target.value,
    current: useParameter(names.current),
    program: mapTempToWcCommand({ code: code.value, reportedAt, lastCommand }, programs),
    state: target.state ?? code.state,
  };
}
