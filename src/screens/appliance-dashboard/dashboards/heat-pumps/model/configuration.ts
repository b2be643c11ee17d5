/** What controls a zone: the values of the model's attributes `zone1Type` and `zone2Type`. */
export const ZoneType = {
  MAIN_CONTROLLER: 'mainController',
  ROOM_CONTROLLER: 'roomController',
  THIRD_PARTY: 'thirdParty',
} as const;

/** The values of the model's attribute `configSetup`. */
export const ConfigurationSetup = {
  DHW_ONLY: 'dhw',
  ZONE1: 'zone1',
  ZONES: 'zone2',
  ZONE1_ZONES: 'zone1_zone2',
} as const;

type Attributes = Readonly<Record<string, string | undefined>>;

/** Third-party controllers don't support these modes. */
export const allowTurboAndQuietAndAllModes = (zone1Type?: string, hasZones = false, zone2Type?: string) =>
  zone1Type !== ZoneType.THIRD_PARTY && !(hasZones && zone2Type === ZoneType.THIRD_PARTY);

/** Evaluates the attributes about a heat pump's zones. */
export function readConfiguration({ configSetup, zone1Type, zone2Type }: Attributes) {
  const checkConfigSetup = (fragment: string) =>
    Object.entries(ConfigurationSetup).some(
      ([name, value]) => name.includes(fragment) && value === configSetup?.toLowerCase(),
    );
  const types = [checkConfigSetup('ZONE1') && [zone1Type], checkConfigSetup('ZONES') && [zone2Type]]
    .filter((type) => type !== false)
    .flat();
  const isAtwThirdParty = types.length > 0 && types.every((type) => type === ZoneType.THIRD_PARTY);
  return {
    checkConfigSetup,
    isAtwThirdParty,
    showZones: types.length > 0 && !isAtwThirdParty,
    allowTurboQuietAndModes: allowTurboAndQuietAndAllModes(zone1Type, checkConfigSetup('ZONES'), zone2Type),
  };
}
