import { mapApplianceAttributes, type ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { getCoilType } from './getCoilType';
import { layoutOf } from './hobLayouts';
import { isYouLongModel } from './hobModelChecks';
import { getZoneConfigurationKeyValues } from './zoneConfiguration';

const USUAL_ZONES = 4;
const USUAL_MAX_POWER = 20;

/** A hob's features, independent of its status. */
export function hobOf(macAddress: string, series: string | null | undefined, commands: ApplianceCommands | undefined) {
  const attributes = commands?.applianceModel?.attributes;
  const { power, probe } = mapApplianceAttributes(attributes);
  const skeuMappingValue = getZoneConfigurationKeyValues(attributes, 'skeuMap') ?? undefined;
  const drawnTypes =
    getZoneConfigurationKeyValues(attributes, 'type') ??
    Array.from({ length: skeuMappingValue?.length ?? USUAL_ZONES }, () => 'coil');
  const layout = layoutOf(drawnTypes.map(getCoilType), series);
  const zones = layout.spots.map((_, index) => Number(skeuMappingValue?.[index]) || index + 1);
  const probeValues = getZoneConfigurationKeyValues(attributes, 'probe');
  return {
    macAddress,
    series,
    programs: commands?.startProgram,
    zoneCombination: isYouLongModel(attributes),
    skeuMappingValue,
    layout,
    /** The type of coil by zone. The model lists them by position in the drawing. */
    types: drawnTypes.map((_, index) => drawnTypes[zones.indexOf(index + 1)] ?? 'coil'),
    /** The zone's number by position in the drawing. */
    zones,
    /** By zone: "1" if it supports the probe or has a sensor. If the list is missing, all zones are allowed. */
    probeValues,
    sensorValues: getZoneConfigurationKeyValues(attributes, 'sensor'),
    hasProbe: probeValues?.includes('1') ?? probe === '1',
    maxPower: Number(power) || USUAL_MAX_POWER,
  };
}

export type Hob = ReturnType<typeof hobOf>;

/** The text key of a zone's position, such as "Front left". */
export const placeKeyOf = ({ layout, zones }: Hob, zone: number) =>
  `IH.PLACES.${layout.spots[zones.indexOf(zone)]?.[0] ?? 'UNKNOWN'}`;

const CORNERS: readonly (string | undefined)[] = ['FRONT_LEFT', 'BACK_LEFT', 'BACK_RIGHT', 'FRONT_RIGHT'];

/** The quarter of a zone, from 1 at the front left; 0 if it isn't in any. */
export const quarterOf = ({ layout, zones }: Hob, zone: number) =>
  CORNERS.indexOf(layout.spots[zones.indexOf(zone)]?.[0]) + 1;
