/*
 * Describes two kinds of water heater, each by a table of programs and by the settings that can be
 * changed outside them.
 */
import type { Notes, ProgramTable } from './programTable';

const common = { onOffStatus: '1', '+remoteVisible': '1' };

/** An electric water heater of 80 litres. */
export const waterHeater: ProgramTable = {
  prefix: 'PROGRAMS.WH.',
  common,
  rows: `
    program machMode tempSel
    NORMAL  0        35..75/1=60
    ECO     1        50
    MAX     2        75
    BPS     3        70
  `,
};

/**
 * Starts out like NORMAL: machMode 0 at 60 degrees.
 */
export const waterHeaterSettings: Notes = { onOffStatus: 'on', machMode: '0*|1|2|3', tempSel: '35..75/1=60' };

/** A heat-pump water heater. */
export const heatPumpWaterHeater: ProgramTable = {
  prefix: 'PROGRAMS.HW.',
  common,
  rows: `
    program machMode tempSel
    AUTO    1        35..65/1=55
    ECO     2        35..60/1=55
    ELEC    3        35..75/1=60
    VAC     4        35
  `,
};

/**
 * The range up to 75 is that of ELEC, the highest; AUTO ends at 65 and ECO at 60.
 */
export const heatPumpWaterHeaterSettings: Notes = {
  onOffStatus: 'on',
  machMode: '1*|2|3|4',
  tempSel: '35..75/1=55',
  boostStatus: 'off',
  sterilizationStatus: 'off',
  sterilizationInterval: '1|2*|3',
  sterilizationTempSel: '60..75/1=65',
};
