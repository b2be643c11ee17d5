/*
 * Turns an inverter's raw readings into translated text: a table by phase or panel input, and
 * name-value pairs for the battery. Electrical values go through `formatInverterValue`, which
 * picks the unit and leaves the value out when `isKnown` is false. The order of the columns is
 * given twice, in the headers and in the rows, so both must be changed together.
 */
import { translate } from '@/app/core/translate';
import { numberOf, withUnit } from '@/app/core/units';
import { batteryOf } from './battery';
import type { InverterTypeIcon } from './InverterTypeIcon';
import { formatInverterValue, PLACES, type InverterReadings } from './readings';

export interface ReadingTable {
  headers: readonly string[];
  rows: readonly (readonly string[])[];
}

const header = (...names: string[]) => names.map((name) => translate(`INVERTER.DETAIL.${name}`));

/** The electrical values by phase, or for solar energy by string of panels. Home and battery have none. */
export function phaseTable(
  node: InverterTypeIcon,
  readings: InverterReadings,
  isKnown: boolean,
): ReadingTable | undefined {
  // The three helpers fix the unit and `isKnown` for the whole table. Outdated readings therefore
  // count as unknown in each cell, while the table keeps its three rows.
  const volts = (value: string | undefined) => formatInverterValue(value, 'VOLTAGE', isKnown);
  const amperes = (value: string | undefined) => formatInverterValue(value, 'AMPERE', isKnown);
  const watts = (value: string | undefined) => formatInverterValue(value, 'POWER', isKnown);
  switch (node) {
    case 'INVERTER_INFO':
      // Places start at 1 but `charAt` at 0, so place 1 gives 'R' and place 3 gives 'T'.
      return {
        headers: header('PHASE', 'VOLTAGE', 'CURRENT'),
        rows: PLACES.map((place) => [
          'RST'.charAt(place - 1),
          volts(readings[`inverterVoltageAc${place}`]),
          amperes(readings[`inverterCurrentAc${place}`]),
        ]),
      };
    case 'GRID':
      return {
        headers: header('PHASE', 'VOLTAGE', 'CURRENT', 'POWER'),
        rows: PLACES.map((place) => [
          String(place),
          volts(readings[`gridPhase${place}Voltage`]),
          amperes(readings[`gridPhase${place}Current`]),
          watts(readings[`gridPhase${place}Power`]),
        ]),
      };
    case 'SOLAR_ENERGY':
      // Power comes before current here, unlike in the grid's table.
      return {
        headers: header('INPUT', 'VOLTAGE', 'POWER', 'CURRENT'),
        rows: PLACES.map((place) => [
          String(place),
          volts(readings[`pvInput${place}Voltage`]),
          watts(readings[`pvInput${place}Power`]),
          amperes(readings[`pvInput${place}Current`]),
        ]),
      };
    case 'HOME':
    case 'BATTERY':
      return undefined;
  }
}

/** A battery that doesn't report its charge is shown as empty. */
export function batteryRows(readings: InverterReadings, isKnown: boolean): (readonly [name: string, value: string])[] {
  // Without valid readings the battery is derived from an empty object, so status and capacities
  // don't come from outdated values. That's why the two capacity rows below don't pass `isKnown`.
  const { status, capacity, remaining } = batteryOf(isKnown ? readings : {});
  const text = (name: string) => translate(`INVERTER.DETAIL.BATTERY_PACK.${name}`);
  return [
    [text('STATE_OF_CHARGE_TITLE'), withUnit(numberOf(readings.batterySOC) ?? 0, '%', 0)],
    [text('CURRENT_STATUS_TITLE'), status ? text(status) : '--'],
    [text('ELECTRICAL_ACTUAL_VALUE_TITLE'), formatInverterValue(readings.batteryCurrent, 'AMPERE', isKnown)],
    [text('ACTUAL_VOLTAGE_TITLE'), formatInverterValue(readings.batteryVoltage, 'VOLTAGE', isKnown)],
    [text('BATTERY_CAPACITY_TITLE'), formatInverterValue(capacity, 'CAPACITY')],
    [text('REMAINING_CAPACITY_TITLE'), formatInverterValue(remaining, 'CAPACITY')],
  ];
}
