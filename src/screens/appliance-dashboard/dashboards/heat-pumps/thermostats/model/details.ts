import type { ParameterName } from '@/appliances/model/ParameterName';

/** A selectable setting of a thermostat or a zone. Text keys are given as prefixes. */
export interface DetailRow {
  name: ParameterName;
  title: string;
  /** The appliance's values, each with the last part of its text key. */
  choices: Readonly<Record<string, string>>;
}

const FAN_SPEEDS = { '0': 'AUTO', '1': 'LOW', '2': 'MEDIUM', '3': 'HIGH' };

export const thermostatRows = (number: number): readonly DetailRow[] => [
  {
    name: `modeTempCon${number}`,
    title: 'ATW.THERMOSTAT_DETAILS.SETTING.MODE.TITLE',
    choices: { '0': 'MODE_ZONE', '1': 'MODE_COOL', '2': 'MODE_HEAT' },
  },
  {
    name: `configTempCon${number}`,
    title: 'ATW.THERMOSTAT_DETAILS.TEMPERATURE_CONFIGURATOR',
    choices: { '0': 'CONFIG_ROOM', '1': 'CONFIG_CURVE' },
  },
  { name: `fanSpeedTempCon${number}`, title: 'ATW.THERMOSTAT_DETAILS.FAN_SPEED', choices: FAN_SPEEDS },
];

export const zoneRows = (number: number): readonly DetailRow[] => [
  {
    name: `climaticControlZ${number}`,
    title: 'ATW.THERMOSTAT_DETAILS.TEMPERATURE_CONFIGURATOR',
    choices: { '0': 'CONFIG_FIXED', '1': 'CONFIG_CURVE' },
  },
  {
    name: `manualCurveZ${number}`,
    title: 'ATW.THERMOSTAT_DETAILS.CURVE',
    choices: { '0': 'CURVE_AUTO', '1': 'CURVE_MANUAL' },
  },
];
