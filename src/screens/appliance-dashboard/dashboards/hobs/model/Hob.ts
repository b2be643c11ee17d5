import { mapApplianceAttributes, type ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { getCoilType } from './getCoilType';
import { layoutOf } from './hobLayouts';
import { isYouLongModel } from './hobModelChecks';
import { getZoneConfigurationKeyValues } from './zoneConfiguration';

const USUAL_ZONES = 4;
const USUAL_MAX_POWER = 20;

/** What a hob is and can do, whatever it reports. */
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
    /** By zone, what kind of coil it is. The model lists them by position. */
    types: drawnTypes.map((_, index) => drawnTypes[zones.indexOf(index + 1)] ?? 'coil'),
    /** The zone that each position of the drawing shows. */
    zones,
    /** By zone, "1" where it works with the probe or has a sensor. Without a list no zone is ruled out. */
    probeValues,
    sensorValues: getZoneConfigurationKeyValues(attributes, 'sensor'),
    hasProbe: probeValues?.includes('1') ?? probe === '1',
    maxPower: Number(power) || USUAL_MAX_POWER,
  };
}

export type Hob = ReturnType<typeof hobOf>;

/** The key of the words for where a zone lies: "Front left". */
export const placeKeyOf = ({ layout, zones }: Hob, zone: number) =>
  `IH.PLACES.${layout.spots[zones.indexOf(zone)]?.[0] ?? 'UNKNOWN'}`;

const CORNERS: readonly (string | undefined)[] = ['FRONT_LEFT', 'BACK_LEFT', 'BACK_RIGHT', 'FRONT_RIGHT'];

/** The quarter in which a zone lies, from 1 at the front left; 0 for one that lies in none. */
export const quarterOf = ({ layout, zones }: Hob, zone: number) =>
  CORNERS.indexOf(layout.spots[zones.indexOf(zone)]?.[0]) + 1;
