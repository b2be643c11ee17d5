/*
 * Builds fault catalogues from lists of names and selects one by appliance type and series. A
 * fault's code follows from its place in the list, so inserting or reordering names changes the
 * codes of those behind them.
 */
import type { FaultCatalogue, FaultEntry } from '../model/records/FaultCatalogue';

/** Each fault is a bit of the error code, starting with the lowest. */
const entries = (names: string, firstBit = 0): FaultEntry[] =>
  names.split(' ').map((name, place) => ({
    errorCode: (2 ** (firstBit + place)).toString(16).padStart(2, '0'),
    title: `SMART_CHECK_UP.FAULT.${name}.TITLE`,
    description: `SMART_CHECK_UP.FAULT.${name}.DESCRIPTION`,
  }));

const flat = (names: string): FaultCatalogue => ({ ALL: entries(names) });

/** Every category has two faults. */
const byCategory = (categories: Record<string, string>): FaultCatalogue =>
  Object.fromEntries(Object.entries(categories).map(([name, faults], place) => [name, entries(faults, 2 * place)]));

/**
 * Eight names fill the bits 0 to 7, so the codes run from 01 for DOOR_LOCK to 80 for ELECTRONICS.
 */
const washing = flat('DOOR_LOCK WATER_INLET DRAIN LEAK HEATER MOTOR TEMPERATURE_SENSOR ELECTRONICS');
const cooling = (compressor: string) =>
  flat(`TEMPERATURE_SENSOR AMBIENT_SENSOR DEFROST COOLING_FAN ${compressor} DISPLAY ELECTRONICS`);

const byType: Record<string, FaultCatalogue | undefined> = {
  WM: washing,
  WD: washing,
  DW: washing,
  LC: washing,
  TD: flat('CONDENSATE DOOR_LOCK AIRFLOW COMPRESSOR MOTOR TEMPERATURE_SENSOR ELECTRONICS'),
  REF: cooling('FOOD_COMPRESSOR'),
  FRE: cooling('FOOD_COMPRESSOR'),
  WC: cooling('COMPRESSOR'),
  AW: flat('TEMPERATURE_SENSOR AMBIENT_SENSOR REFRIGERANT COMPRESSOR OUTDOOR_FAN OVERHEATING ICING ELECTRONICS'),
};

/**
 * The order of the categories counts too, as each one starts two bits after the previous: TENSION
 * has 04 and 08, PROTECTION_GENERAL has 400 and 800.
 */
const roomUnit = byCategory({
  COMPONENTS: 'ELECTRONICS COMPRESSOR',
  TENSION: 'LOW_VOLTAGE HIGH_VOLTAGE',
  SENSOR: 'TEMPERATURE_SENSOR AMBIENT_SENSOR',
  INDOOR: 'INDOOR_FAN DISPLAY',
  OUTDOOR: 'OUTDOOR_FAN UNIT_LINK',
  PROTECTION_GENERAL: 'OVERHEATING ICING',
});

const cassetteUnit = byCategory({
  PIPE: 'REFRIGERANT TEMPERATURE_SENSOR',
  INDOOR: 'INDOOR_FAN CONDENSATE',
  OUTDOOR: 'OUTDOOR_FAN COMPRESSOR',
  GENERAL: 'ELECTRONICS UNIT_LINK',
  ALARM: 'LOW_VOLTAGE HIGH_VOLTAGE',
  PROTECTION: 'OVERHEATING ICING',
});

/** The fault catalogue of an appliance type, for the demo and the local cloud. */
export function faultCatalogueOf({ applianceType = '', series }: { applianceType?: string; series?: string }) {
  // The series only matters for AC, where a missing or different one means the room unit.
  if (applianceType === 'AC') return series === 'CAC' ? cassetteUnit : roomUnit;
  // Types without an entry still get a short catalogue, with the codes 01, 02 and 04.
  return byType[applianceType] ?? flat('TEMPERATURE_SENSOR DISPLAY ELECTRONICS');
}
