import type { ModelAttributes } from '@/appliances/model/ModelAttributes';
import type { ZoneKey, Zones } from '@/services/model/records/heatPump';

/** Whether the temperature of a zone is reported. */
export type MeasuredZones = { readonly [Key in ZoneKey]?: boolean };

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

/** Third-party controllers don't support these modes. */
export const allowTurboAndQuietAndAllModes = (zone1Type?: string, hasZones = false, zone2Type?: string) =>
  zone1Type !== ZoneType.THIRD_PARTY && !(hasZones && zone2Type === ZoneType.THIRD_PARTY);

/** What the attribute says, unless it's missing or in other words. */
export const statedSetup = (configSetup: string | undefined) =>
  Object.values(ConfigurationSetup).find((setup) => setup === configSetup?.toLowerCase());

/**
 * What is installed. If the attribute doesn't say it, that follows from the measured zones. If it does in other words,
 * the zones that the service names count too; undefined while they aren't known.
 */
function setupOf(configSetup: string | undefined, measured: MeasuredZones, zones?: Zones) {
  const stated = statedSetup(configSetup);
  if (stated) return stated;
  const named = configSetup ? zones : {};
  const [first, second] = [measured.zone1 || named?.zone1, measured.zone2 || named?.zone2];
  if (first) return second ? ConfigurationSetup.ZONE1_ZONES : ConfigurationSetup.ZONE1;
  if (second) return ConfigurationSetup.ZONES;
  return named && ConfigurationSetup.DHW_ONLY;
}

/** Evaluates what is known about a heat pump's zones: its attributes, whether it measures them, and their record. */
export function readConfiguration(attributes: ModelAttributes, measured: MeasuredZones = {}, zones?: Zones) {
  const { configSetup, zone1Type, zone2Type } = attributes;
  const setup = setupOf(configSetup, measured, zones);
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
