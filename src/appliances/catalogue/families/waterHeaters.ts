/*
 * Describes electric water heaters, heat-pump water heaters and one inverter. The variants of a
 * program table are derived from its text, by removing or appending a line, so the layout of that
 * text matters. Settings are notes with defaults, and the energy meters and inverter readings are
 * joined into status text once, when the module loads.
 */
import { energyMeters } from '@/services/clients/usage/model/energyMeters';
import { BRIGHT_MORNING, inverterReadings } from '@/services/clients/usage/model/inverterReadings';
import { waterHeaterSeriesCodes as series } from '../../model/series';
import { modelsOf } from '../Model';
import { makePrograms, type Notes, type ProgramTable } from '../programTable';

const common = { onOffStatus: '1', '+remoteVisible': '1' };

/** An electric water heater of 80 litres. */
const waterHeater: ProgramTable = {
  prefix: 'PROGRAMS.WH.',
  common,
  rows: `
    program machMode tempSel
    NORMAL  0        35..75/1=60
    ECO     1        35..60/1=50
    MAX     2        60..75/1=75
    BPS     3        60..75/1=70
  `,
};

/**
 * The defaults 0 and 60 match the program `NORMAL`. `machMode` counts from 0, while the program
 * codes count from 1.
 */
const waterHeaterSettings: Notes = { onOffStatus: 'on', machMode: '0*|1|2|3', tempSel: '35..75/1=60' };

/** A flat one has no element for a quick heating. */
const flatWaterHeater: ProgramTable = { ...waterHeater, rows: waterHeater.rows.replace(/ *MAX .*\n/, '') };

/** A heat-pump water heater. Its holiday is no program, only a mode. */
const heatPumpWaterHeater: ProgramTable = {
  prefix: 'PROGRAMS.HW.',
  common,
  rows: `
    program machMode tempSel
    AUTO    1        35..65/1=55
    ECO     2        35..60/1=55
    ELEC    3        35..75/1=60
  `,
};

/** One with a program for its holiday, which needs dates as well. */
const heatPumpWithHoliday: ProgramTable = { ...heatPumpWaterHeater, rows: `${heatPumpWaterHeater.rows}VAC 4 35` };

/** When eco mode heats: so many slots in each of two groups. "00:00" is a time that isn't set. */
const ecoSettings = (slots: number): Notes => ({
  ...Object.fromEntries(
    [1, 2].flatMap((group) =>
      Array.from({ length: slots }, (_, index) => [
        [`opp${group}EcoStartTime${index + 1}`, '?00:00'],
        [`opp${group}EcoEndTime${index + 1}`, '?00:00'],
      ]).flat(),
    ),
  ),
  opp1EcoStartTime1: '?12:00',
  opp1EcoEndTime1: '?16:00',
  opp1EcoDays: '?7F',
});

/**
 * Mode 4 is the holiday. It stays among the modes even for `usual`, whose table has no `VAC`
 * program. The default mode 1 with 55 degrees matches `AUTO`.
 */
const heatPumpWaterHeaterSettings: Notes = {
  onOffStatus: 'on',
  machMode: '1*|2|3|4',
  tempSel: '35..75/1=55',
  boostStatus: 'off',
  sterilizationStatus: 'off',
  sterilizationInterval: '1|2*|3',
  sterilizationTempSel: '60..75/1=65',
  sterilizationTime: '?2:0',
  vacStartDate: '?2000-01-01',
  vacEndDate: '?2000-01-01',
  ...ecoSettings(2),
};

/**
 * `ub9` and `nv6` add only a series, so their rows report no `waterLevel`.
 */
export const waterHeaters = modelsOf(
  'WH',
  {
    brand: 'tresk',
    programs: () => makePrograms(waterHeater),
    settings: waterHeaterSettings,
    status: 'remoteCtrValid=1 heatingStatus=2 temp=52',
  },
  {
    wq5: ['TWH 80', { series: series.WQ5, status: 'waterLevel=10' }],
    ub3: ['TWH 50', { series: series.UB3, status: 'waterLevel=10' }],
    ub5: [
      'TWH 100',
      { series: series.UB5, status: 'waterLevel=10 anodeCommunicationStatus=0 anodeLowLevelIndicate=0' },
    ],
    ub9: ['TWH 120', { series: series.UB9 }],
    kz8: [
      'TWH 80 Flat',
      {
        series: series.KZ8,
        // Without `MAX`, `BPS` moves up from `prCode` 4 to 3 but keeps `machMode` 3. The choice of
        // modes in the settings below leaves out 2 for the same reason.
        programs: () => makePrograms(flatWaterHeater),
        settings: { machMode: '0*|1|3' },
        status: 'waterLevel=10',
      },
    ],
    nv6: ['TWH 30', { series: series.NV6 }],
  },
);

/** A year of energy, which ends today. */
const meters = Object.entries(energyMeters('HW')).map((meter) => meter.join('='));

/**
 * The holiday table is the shared one, and `usual` swaps in the table without it. Its
 * `ecoSettings(3)` adds a third slot to both groups, such as `opp2EcoStartTime3`, beginning at
 * `00:00`.
 */
export const heatPumpWaterHeaters = modelsOf(
  'HW',
  {
    brand: 'tresk',
    // The appended line makes `VAC` the fourth program, with `prCode` 4, `machMode` 4 and a fixed
    // 35 degrees. It relies on the rows above ending with a line break.
    programs: () => makePrograms(heatPumpWithHoliday),
    settings: heatPumpWaterHeaterSettings,
    status: `remoteCtrValid=1 temp=49 compressorHeatingCurrentStatus=1 electricHeatingCurrentStatus=0
      solarHeatingCurrentStatus=0 sterilizationCurrentStatus=0 ${meters.join(' ')}`,
  },
  {
    usual: [
      'THW 200',
      { programs: () => makePrograms(heatPumpWaterHeater), settings: ecoSettings(3), status: 'waterLevel=10' },
    ],
    r9: ['THW 250 R9'],
    r4: ['THW 110 R4', { status: 'waterLevel=10 externalHeatSource=0' }],
  },
);

/**
 * Gives one `name=value` text per reading, the form in which the statuses in these rows are
 * written.
 */
const readings = Object.entries(inverterReadings(BRIGHT_MORNING)).map((reading) => reading.join('='));

/**
 * An inverter only reports, so its row has no programs and no settings.
 */
export const inverters = modelsOf('IN', { brand: 'tresk', status: readings.join(' ') }, { inverter: ['TIN 6000'] });
