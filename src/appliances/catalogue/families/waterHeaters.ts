import { energyMeters } from '@/services/clients/usage/model/energyMeters';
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

const waterHeaterSettings: Notes = { onOffStatus: 'on', machMode: '0*|1|2|3', tempSel: '35..75/1=60' };

/** A heat-pump water heater. */
const heatPumpWaterHeater: ProgramTable = {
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
};

export const waterHeaters = modelsOf(
  'WH',
  {
    brand: 'tresk',
    programs: () => makePrograms(waterHeater),
    settings: waterHeaterSettings,
    status: 'remoteCtrValid=1 heatingStatus=2 temp=52',
  },
  {
    wq5: ['TWH 80', { series: series.WQ5 }],
    ub3: ['TWH 50', { series: series.UB3 }],
    ub5: ['TWH 100', { series: series.UB5, status: 'anodeCommunicationStatus=0' }],
    ub9: ['TWH 120', { series: series.UB9 }],
    kz8: ['TWH 80 Flat', { series: series.KZ8 }],
    nv6: ['TWH 30', { series: series.NV6 }],
  },
);

/** A year of energy, which ends today. */
const meters = Object.entries(energyMeters('HW')).map((meter) => meter.join('='));

export const heatPumpWaterHeaters = modelsOf(
  'HW',
  {
    brand: 'tresk',
    programs: () => makePrograms(heatPumpWaterHeater),
    settings: heatPumpWaterHeaterSettings,
    status: `remoteCtrValid=1 temp=49 compressorHeatingCurrentStatus=1 sterilizationCurrentStatus=0 ${meters.join(' ')}`,
  },
  { usual: ['THW 200'], r9: ['THW 250 R9'], r4: ['THW 110 R4'] },
);

const SUNNY_NOON = `batteryStatus=1 batterySOC=68 batteryVoltage=52 batteryCurrent=14 inverterVoltageAc1=231
  inverterCurrentAc1=6 gridPhase1Voltage=231 gridPhase1Current=1 gridPhase1Power=230 pvInput1Voltage=380
  pvInput1Current=6 pvInput1Power=2280 dailyProduction=11.4 dailyConsumption=8.2`;

export const inverters = modelsOf('IN', { brand: 'tresk', status: SUNNY_NOON }, { inverter: ['TIN 6000'] });
