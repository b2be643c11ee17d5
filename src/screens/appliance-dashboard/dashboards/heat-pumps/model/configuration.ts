import type { ModelAttributes } from '@/appliances/model/ModelAttributes';

/** What controls a zone: the values of the attributes `zone1Type` and `zone2Type`. */
export const ZoneType = {
  MAIN_CONTROLLER: 'mainController',
  ROOM_CONTROLLER: 'roomController',
  THIRD_PARTY: 'thirdParty',
} as const;

/** The values of the attribute `configSetup`. */
export const ConfigurationSetup = {
  DHW_ONLY: 'dhw',
  ZONE1: 'zone1',
  ZONES: 'zone2',
  ZONE1_ZONES: 'zone1_zone2',
} as const;

type ConfigurationSetup = (typeof ConfigurationSetup)[keyof typeof ConfigurationSetup];

/** Third-party controllers don't support these modes. */
export const allowTurboAndQuietAndAllModes = (zone1Type?: string, hasZones = false, zone2Type?: string) =>
  zone1Type !== ZoneType.THIRD_PARTY && !(hasZones && zone2Type === ZoneType.THIRD_PARTY);

/** What is installed. If the attribute doesn't say it, or in other words, that follows from the measured zones. */
function setupOf(configSetup = '', hasZone1: boolean, hasZone2: boolean): ConfigurationSetup {
  const named = Object.values(ConfigurationSetup).find((setup) => setup === configSetup.toLowerCase());
  if (named) return named;
  if (hasZone1) return hasZone2 ? ConfigurationSetup.ZONE1_ZONES : ConfigurationSetup.ZONE1;
  return hasZone2 ? ConfigurationSetup.ZONES : ConfigurationSetup.DHW_ONLY;
}

/** Evaluates what is known about a heat pump's zones: its attributes, and whether it measures them. */
export function readConfiguration(
  { configSetup, zone1Type, zone2Type }: ModelAttributes,
  hasZone1 = false,
  hasZone2 = false,
) {
  const setup = setupOf(configSetup, hasZone1, hasZone2);
  const checkConfigSetup = (fragment: string) =>
    Object.entries(ConfigurationSetup).some(([name, value]) => name.includes(fragment) && value === setup);
  const types = [checkConfigSetup('ZONE1') && [zone1Type], checkConfigSetup('ZONES') && [zone2Type]]
    .filter((type) => type !== false)
    .flat();
  const isAtwThirdParty = types.length > 0 && types.every((type) => type === ZoneType.THIRD_PARTY);
  return {
    checkConfigSetup,
    isAtwThirdParty,
    isTank: setup === ConfigurationSetup.DHW_ONLY,
    showZones: types.length > 0 && !isAtwThirdParty,
    allowTurboQuietAndModes: allowTurboAndQuietAndAllModes(zone1Type, checkConfigSetup('ZONES'), zone2Type),
  };
}
