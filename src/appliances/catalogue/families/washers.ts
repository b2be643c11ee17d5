import { modelsOf, type ModelRow } from '../Model';
import {
  DRY_LEVELS,
  eachProgram,
  makePrograms,
  readParameter,
  type ProgramTable,
  type RemainingTimes,
} from '../programTable';
import { READY_FOR_PROGRAM } from '../restingStatuses';

/** The options of washing machines, in the order of the cloud's slots opt1 to opt8. */
const washingOptions = {
  opt1: 'prewash',
  opt2: 'hygiene',
  opt3: 'anticrease',
  opt4: 'goodNight',
  opt5: 'extraRinse1',
  opt6: 'extraRinse2',
  opt7: 'extraRinse3',
  opt8: 'acquaplus',
} as const;

const common = {
  delayTime: '0..1440/30=0',
  dirtyLevel: '1|2*|3',
  '+programFamily': 'standard*',
  '+remoteVisible': '1',
};

const options = {
  rinse: 'extraRinse1 extraRinse2 extraRinse3',
  smooth: 'anticrease steamLevel',
  night: 'goodNight',
  strong: 'prewash hygiene acquaplus',
};

/** For a drum of 9 kg. `dryMinutes` are the drying that a washer-dryer can add, from iron dry to extra dry. */
const washing: ProgramTable = {
  prefix: 'PROGRAMS.WM_WD.',
  common,
  options,
  rows: `
    program                    minutes temp            spinSpeed        washKg dryKg energy water cluster   dryMinutes     options
    ECO_40_60_NEW_ENERGY_LABEL 218     40              1400             9      6     5*     5     eco       90|105|140|165 rinse
    RESISTANT_COTTON           155     20|30|40*|60|90 0..1400/200=1400 9      6     3*     3     cotton    90|105|140|165 strong+smooth+night+rinse
    PERFECT_COTTON_59          59      20|30|40*|60    0..1400/200=1200 5      3     4*     4     quick     70|80|100|120  smooth+rinse
    SYNTHETICS                 108     20|30|40*|60    0..1200/200=1000 4      3     3*     3     synthetic 50|60|80|95    strong+smooth+night+rinse
    MIXED                      68      20|30*|40       0..1400/200=1000 5      3     4*     4     ai*|quick 60|70|90|110   smooth+night+rinse
    ACTIVE_WASH                125     40|60*          0..1400/200=1400 7      5     2*     3     stains    80|95|125|150  strong+smooth+rinse
    IOT_WASH_PERFECT_WHITE     132     40|60*|90       0..1400/200=1400 7      5     2*     3     cotton    80|95|125|150  strong+smooth+rinse
    DARK_COLOURS               85      20|30*|40       0..1200/200=1000 5      3     4*     3     color     60|70|90|110   smooth+night+rinse
    IOT_WASH_SHIRTS            77      30*|40          0..1000/200=800  3      2     4*     4     cotton    45|55|70|85    smooth+night+rinse
    DELICATES                  54      20|30*          0..800/200=600   2.5    -     4*     3     delicate  -              rinse
    WOOL_HAND_WASH             48      20|30*          0..800/200=800   2      -     4*     4     delicate  -              -
    IOT_WASH_GYM_FIT           45      20|30*          0..1000/200=800  2.5    -     4*     4     sport     -              rinse
    HYGIENE_60                 140     60              0..1400/200=1400 6      4     2*     2     hygiene   75|90|120|145  smooth+rinse
    BEDDING                    112     30|40*|60       0..1000/200=800  4      -     3*     2     home      -              rinse
    CARE_14                    14      20|30*          0..1000/200=800  1.5    -     5*     5     quick     -              -
  `,
};

/** On the platform VQP rinses and washing time are chosen one by one. */
const vqpChoices = { rinseIterations: '1|2|3*|4|5', mainWashTime: '10..90/5=30' };

/** What a machine does besides washing: shown at the end of the list. */
const washingExtras: ProgramTable = {
  prefix: 'PROGRAMS.WM_WD.',
  common: { prPosition: '20', '+programType': 'W' },
  rows: `
    program    prCode minutes temp spinSpeed        delayTime    +remoteVisible +programFamily
    RINSE      21     22      -    0..1400/200=1000 0..1440/30=0 1              standard*
    DRAIN_SPIN 22     10      -    0..1400/200=1000 0..1440/30=0 1              standard*
    AUTOCLEAN  23     95      70   800              -            1              maintenance*
    CHECKUP    24     5       -    400              -            1              diagnostic*
  `,
};

/** Drying alone, in a washer-dryer of 6 kg. */
const washerDrying: ProgramTable = {
  prefix: 'PROGRAMS.WM_WD.',
  common: {
    prPosition: '30',
    delayTime: '0..1440/30=0',
    dryLevel: '1|2|3*|4',
    dryTimeMM: '0*|30|60|90|120',
    '+programType': 'D',
    '+programFamily': 'standard*',
    '+remoteVisible': '1',
  },
  times: { dryTimeMM: { 30: 30, 60: 60, 90: 90, 120: 120 } },
  rows: `
    program        prCode minutes +suggestedLoadD energy cluster   dryMinutes
    DRY_COTTON     31     170     6               2*     cotton    115|135|170|195
    DRY_SYNTHETICS 32     95      3               3*     synthetic 60|75|95|115
  `,
};

/** Washing programs, with the drying that a washer-dryer adds to those that allow it. */
const washingPrograms = (dries: boolean, platform?: string) =>
  eachProgram(
    makePrograms(platform === 'VQP' ? { ...washing, common: { ...washing.common, ...vqpChoices } } : washing),
    ({ remainingTimes, parameters, ancillaryParameters, ...program }) => {
      const { dryLevel, ...washingTimes } = remainingTimes as RemainingTimes;
      const addsDrying = dries && dryLevel !== undefined;
      return {
        ...program,
        remainingTimes: addsDrying ? remainingTimes : washingTimes,
        parameters: { ...parameters, ...(addsDrying && { dryLevel: readParameter(`0|${DRY_LEVELS}`) }) },
        ancillaryParameters: { ...ancillaryParameters, programType: readParameter(addsDrying ? 'W+D' : 'W') },
      };
    },
  );

const washer: ModelRow = {
  brand: 'tresk',
  options: washingOptions,
  settings: { silentMode: 'off', touchToneStatus: 'on', lang: '?1', waterHard: '1|2|3*|4|5' },
  status: READY_FOR_PROGRAM,
  sections: { quickPair_enabled: true, WM_WD_STATISTICS_PROGRAMS_COUNTER: true },
};

const onVqp = { platform: 'VQP' };
const newPages = { ENABLE_NEW_PROGRAM_DETAIL: true, ENABLE_NEW_PROGRAM_LIST: true };

/** Doses by itself, from two tanks. */
const autodose: ModelRow = {
  attributes: { option: 'autodose', drawerType: '2tanks' },
  settings: { autoDetergentStatus: 'on', autoSoftenerStatus: 'on' },
};

export const washingMachines = modelsOf(
  'WM',
  {
    ...washer,
    programs: ({ platform }) => ({ ...washingPrograms(false, platform), ...makePrograms(washingExtras) }),
    sections: { ...washer.sections, ...newPages },
  },
  {
    vokra317: ['PWM 814', { brand: 'pelva', series: 'v-okra317' }],
    vokra142: ['MWM 712', { brand: 'mordan', series: 'v-okra142' }],
    vokra142Pro: ['MWM 714 Pro', { brand: 'mordan', series: 'v-okra142Pro' }],
    vokra168: ['MWM 816', { brand: 'mordan', series: 'v-okra168' }],
    vokra529: ['MWM 1029 Pro', { brand: 'mordan', series: 'v-okra529Pro', ...autodose }],
    sarnoPro: ['PWM 914 Pro', { brand: 'pelva', series: 'sarnoPro' }],
    kormel: ['TWM 814', { series: 'kormel' }],
    zeth: ['TWM 1116', { series: 'zeth', attributes: onVqp }],
    wash4k1: ['TWM 941', { series: '4k1', attributes: onVqp }],
    wash4k7: ['TWM 1047', { series: '4k7', ...autodose }],
    kw63: ['PWM 963', { brand: 'pelva', series: 'kw63', attributes: { platform: 'JXB' } }],
    kw5: ['PWM 850', { brand: 'pelva', series: 'kw5' }],
    kw4: ['PWM 740', { brand: 'pelva', series: 'kw4' }],
    wy4: ['PWM 604 Slim', { brand: 'pelva', series: 'wy4' }],
    better: ['MWM 820', { brand: 'mordan', series: 'better' }],
    best: ['MWM 930', { brand: 'mordan', series: 'best' }],
    kivra7: ['TWM 1007', { series: 'kivra7' }],
    wash2m8: ['TWM 828', { series: '2m8' }],
    jv8: ['TWM 808', { series: 'JV8' }],
    tankPass: ['PWM 914 Pass', { brand: 'pelva', series: 'sarnoPro', ...autodose, status: 'dvMode=1' }],
    contentsOnly: ['PWM 610', { brand: 'pelva', series: 'virtual', connectivity: 'nfc' }],
  },
);

export const washerDryers = modelsOf(
  'WD',
  {
    ...washer,
    programs: ({ platform }) => ({ ...washingPrograms(true, platform), ...makePrograms(washerDrying, washingExtras) }),
  },
  {
    kormelPro: ['TWD 9614', { series: 'kormelPro' }],
    lindraPro: ['PWD 8514', { brand: 'pelva', series: 'lindraPro' }],
    plovendar: ['TWD 10716', { series: 'plovendar', attributes: onVqp }],
    mordan: ['MWD 9614', { brand: 'mordan', series: 'kormelPro' }],
    kw2: ['PWD 7412', { brand: 'pelva', series: 'kw2' }],
    newPages: ['TWD 11716', { series: 'zeth', attributes: onVqp, sections: newPages }],
  },
);
