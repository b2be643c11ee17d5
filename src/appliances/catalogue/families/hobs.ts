import { modelsOf } from '../Model';
import { makePrograms, type Notes, type ProgramTable } from '../programTable';

const idlePhases: Notes = Object.fromEntries(
  [2, 3, 4, 5].flatMap((phase) => ['Power', 'Time', 'Temp'].map((value) => [`prPhase${phase}_${value}`, '0'])),
);

/** An induction hob with four zones. One phase a program: its power level, minutes and temperature. */
const inductionHob: ProgramTable = {
  prefix: 'PROGRAMS.IH.',
  common: {
    ...idlePhases,
    zone: '1*|2|3|4',
    probe: '0',
    '+remoteVisible': '1',
    '+remoteActionable': '1',
    '+programFamily': '[standard]',
  },
  rows: `
    program                  prPhase1_Power prPhase1_Time prPhase1_Temp
    IOT_STANDARD_MANUAL      1..9/1=6       0..180/1=15   0
    IOT_STANDARD_BOILING     9              0..120/1=20   100
    IOT_STANDARD_SIMMERING   4              0..180/1=40   90
    IOT_STANDARD_PAN_FRYING  7              0..60/1=12    180
    IOT_STANDARD_GRILLING    8              0..60/1=10    220
    IOT_STANDARD_DEEP_FRYING 8              0..60/1=15    175
    IOT_STANDARD_MELTING     1              0..60/1=10    45
    IOT_STANDARD_KEEP_WARM   2              0..180/1=60   70
  `,
};

const hoodSettings: Notes = {
  onOffStatus: 'on',
  windSpeed: '0*|1|2|3|4',
  lightStatus: 'off',
  whiteLightTemp: '0*|3000|4000|6500',
  rgbLightStatus: 'off',
  rgbLightColors: '?ffffff',
  delayTimeStatus: 'off',
  delayTime: '5..60/5=15',
};

/** A hob whose zones can be joined names them by a bit each. */
function hobPrograms({ zoneCombination }: Record<string, string>) {
  const { zone, ...common } = inductionHob.common ?? {};
  const zones: Notes = zoneCombination === '0' && zone ? { zone } : { zoneMap: '01*|02|04|08' };
  return makePrograms({ ...inductionHob, common: { ...common, ...zones } });
}

const coldZones = [1, 2, 3, 4].map((zone) => `prCodeZ${zone}=0 powerZ${zone}=0`).join(' ');

export const hobs = modelsOf(
  'IH',
  {
    brand: 'tresk',
    programs: hobPrograms,
    attributes: { zoneCombination: '0', skeuoMap: 'Z1|Z2|Z3|Z4' },
    settings: { powerManagement: '1..5/1=5' },
    status: `remoteCtrValid=1 ${coldZones}`,
  },
  {
    kivra6: ['TIH 64', { series: 'kivra6', attributes: { power: '9', probe: '1' } }],
    kivra4: ['MIH 60', { brand: 'mordan', series: 'kivra4' }],
    zoneMap: ['TIH 80 Flex', { series: 'velbrinPro', attributes: { zoneCombination: '3' } }],
    nimbrel: ['TIH 90', { series: 'nimbrel' }],
    contentsOnly: ['PIH 60', { brand: 'pelva', connectivity: 'none' }],
    nfc: ['PIH 62', { brand: 'pelva', connectivity: 'nfc' }],
  },
);

export const hoods = modelsOf(
  'HO',
  { settings: hoodSettings },
  {
    tresk: ['THO 90', { brand: 'tresk' }],
    mordan: ['MHO 60', { brand: 'mordan' }],
  },
);
