import { modelsOf } from '../Model';
import { makePrograms, type ProgramTable } from '../programTable';
import { READY_FOR_PROGRAM } from '../restingStatuses';

const family = { '+programFamily': 'standard*', '+remoteVisible': '1' };

/** A heat-pump dryer of 9 kg. `dryMinutes` go from iron dry to extra dry; `minutes` are those of the proposed level. */
const drying: ProgramTable = {
  prefix: 'PROGRAMS.TD.',
  common: { ...family, delayTime: '0..1440/30=0', dryTimeMM: '0*|30|60|90|120|150', '+programType': 'D' },
  options: { smooth: 'anticrease bestIroning', night: 'goodNight' },
  times: { dryTimeMM: { 30: 30, 60: 60, 90: 90, 120: 120, 150: 150 } },
  rows: `
    program    minutes dryLevel dryMinutes      +suggestedLoadD energy cluster   options
    ECO_COTTON 185     3        -               9               5*     eco       night
    COTTON     165     1|2|3*|4 125|140|165|185 9               4*     cotton    smooth+night
    MIXED      95      1|2|3*|4 70|80|95|110    4               4*     ai        smooth+night
    SYNTHETICS 80      1|2|3*|4 55|65|80|95     4               4*     synthetic smooth+night
    DELICATES  55      1|2*|3   45|55|65        2               4*     delicate  smooth
    WOOL       70      2        -               1               4*     delicate  -
    SHIRTS     48      1*|2|3   48|55|65        3               4*     cotton    smooth
    SPORTSWEAR 60      2|3*     50|60           3               4*     sport     smooth
    JEANS      110     1|2|3*   90|100|110      4               3*     cotton    smooth
    TOWELS     150     3|4*     -               5               3*     home      night
    BEDDING    140     3*|4     -               5               3*     home      night
    BABY_CARE  130     3|4*     -               4               3*     hygiene   night
    QUICK_35   35      3        -               1               4*     quick     -
    REFRESH    20      1        -               1.5             5*     quick     -
  `,
};

const dryingExtras: ProgramTable = {
  prefix: 'PROGRAMS.TD.',
  common: { prPosition: '20', '+programType': 'D', '+remoteVisible': '1' },
  rows: `
    program prCode minutes +programFamily
    CHECKUP 21     5       diagnostic*
  `,
};

/** A garment cabinet: care for what hangs in it, without water in the drum. */
const garmentCare: ProgramTable = {
  prefix: 'PROGRAMS.NC.',
  timedBy: 'cycleTime',
  common: { ...family, delayTime: '0..1440/30=0', clothesNumSet: '1|2|3*|4|5', timeLevelSet: '1|2*|3' },
  rows: `
    program       cycleTime tempLevel cluster
    DAILY_REFRESH 25        2         quick
    SUITS         40        2         delicate
    WOOL_CASHMERE 35        1         delicate
    SHIRTS        30        2         cotton
    OUTDOOR       55        3         sport
    SANITISE      90        4         hygiene
    GENTLE_DRY    75        2         home
    BABY_CARE     60        3         hygiene
  `,
};

export const dryers = modelsOf(
  'TD',
  {
    brand: 'tresk',
    programs: () => makePrograms(drying, dryingExtras),
    attributes: { structure: 'heatPump' },
    settings: { silentMode: 'off', touchToneStatus: 'on', lang: '?1' },
    status: `${READY_FOR_PROGRAM} waterTankStatus=0`,
    sections: { ENABLE_NEW_PROGRAM_DETAIL: false, TD_STATISTICS_PROGRAMS_COUNTER: true },
  },
  {
    kw5: ['TTD 9 HP', { series: 'kw5' }],
    kw4: ['PTD 8', { brand: 'pelva', series: 'kw4' }],
    kw63: ['PTD 963', { brand: 'pelva', series: 'kw63' }],
    nkw63: ['PTD 1063', { brand: 'pelva', series: 'nkw63' }],
    best: ['MTD 930', { brand: 'mordan', series: 'best' }],
    plomb317: ['MTD 817', { brand: 'mordan', series: 'plomb317' }],
    plomb4k1: ['TTD 941', { series: '4k1', attributes: { platform: 'VQP' } }],
    plomb4k1Renta: ['TTD 941 R', { series: '4k1', seriesVersion: 'renta' }],
    plomb4k3: ['TTD 943', { series: '4k3' }],
    plomb4k3Renta: ['TTD 943 R', { series: '4k3', seriesVersion: 'renta' }],
    plomb4k7: ['TTD 1047', { series: '4k7', attributes: { photoPlasmaFunction: 'tovSkelHygiene' } }],
    kormel: ['TTD 814', { series: 'kormel' }],
    kormelPro: ['TTD 914 Pro', { series: 'kormelPro' }],
    plain: ['MTD 8 C', { brand: 'mordan', attributes: { structure: 'condenser' } }],
  },
);

export const garmentCabinets = modelsOf(
  'NC',
  {
    brand: 'tresk',
    programs: () => makePrograms(garmentCare),
    settings: { lightStatus: 'off', touchToneStatus: 'on' },
    status: READY_FOR_PROGRAM,
  },
  { cabinet: ['TNC 5'] },
);
