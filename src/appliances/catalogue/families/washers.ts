/*
 * Lists washing machines and washer-dryers, which share one base row, `washer`, with the option
 * slots, the settings and the values of the star program. Their programs come from
 * `washingPrograms`, called with a model's attributes, so what a row says about its platform or
 * dosing can shape them. Small fragments such as `onVqp` and `autodose` are spread into the rows.
 * A key written after such a spread replaces the fragment's value as a whole.
 */
import { optionsModelMapping } from '@/appliances/model/optionsModelMapping';
import { modelsOf, type ModelRow } from '../Model';
import { oddly } from '../oddly';
import { washingPrograms } from '../programs/washingPrograms';
import { READY_FOR_PROGRAM } from '../restingStatuses';

/**
 * Turns the mapping round, from option to slot into slot to option. If two options had the same
 * slot, the later one would remain. The slots also supply the names for `starCycle`.
 */
const washingOptions = Object.fromEntries(Object.entries(optionsModelMapping).map(([name, slot]) => [slot, name]));

/** The program behind the star on the panel, with its values and its options by slot. */
const starCycle = {
  prStrFav: '?PROGRAMS.WM_WD.MIXED',
  tempFav: '?30',
  spinSpeedFav: '?1000',
  dirtyLevelFav: '?2',
  ...Object.fromEntries(
    ['prCode', 'prPosition', 'delayTime', 'steamLevel', 'dryLevel', 'dryTime', ...Object.keys(washingOptions)].map(
      (slot) => [`${slot}Fav`, '?'],
    ),
  ),
};

/**
 * The star's program, temperature, spin speed and dirt level have defaults, so they appear in a
 * first status. Its other `Fav` entries are bare `?` notes and stay out until something sets them.
 */
const washer: ModelRow = {
  brand: 'tresk',
  options: washingOptions,
  settings: { silentMode: 'off', touchToneStatus: 'on', lang: '?1', waterHard: '1|2|3*|4|5', ...starCycle },
  status: READY_FOR_PROGRAM,
  sections: { quickPair_enabled: true, WM_WD_STATISTICS_PROGRAMS_COUNTER: true },
};

/**
 * Fills the same `attributes` key as `autodose`, so spreading both side by side would keep only
 * one.
 */
const onVqp = { platform: 'VQP' };
const newPages = { ENABLE_NEW_PROGRAM_DETAIL: true, ENABLE_NEW_PROGRAM_LIST: true };

/** Doses by itself, from two tanks. */
const autodose: ModelRow = {
  attributes: { option: 'autodose', drawerType: '2tanks' },
  settings: { autoDetergentStatus: 'on', autoSoftenerStatus: 'on' },
  status: 'detWarn=0 softWarn=0',
};

/**
 * `doseLevels` spreads the attributes of `autodose` once more, since its `platform` alone would
 * drop `option` and `drawerType`. `emptyTank` and `tankPass` put their status after the spread,
 * which replaces `detWarn=0 softWarn=0` in the row.
 */
export const washingMachines = modelsOf(
  'WM',
  {
    ...washer,
    // False asks for the programs of a machine that only washes; the washer-dryers below pass
    // true. The sections are merged by hand because a new object would hide those of `washer`.
    programs: (attributes) => washingPrograms(false, attributes),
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
    fourTanks: [
      'PWM 1204 Dose',
      {
        brand: 'pelva',
        series: 'kw5',
        attributes: { option: 'autodose', drawerType: '4tanks' },
        status: `liquidTypeBox1=2 liquidTypeBox2=1 liquidTypeBox3=3 liquidTypeBox4=4
          statusBox1=1 statusBox2=1 statusBox3=2 statusBox4=0`,
      },
    ],
    doseLevels: [
      'PWM 1063 Dose',
      { brand: 'pelva', series: 'kw63', ...autodose, attributes: { ...autodose.attributes, platform: 'JXB' } },
    ],
    jv8: ['TWM 808', { series: 'JV8' }],
    jvPlus: ['TWM 908 Plus', { series: 'JV+' }],
    vokra317Pro: ['PWM 1014 Pro', { brand: 'pelva', series: 'v-okra317Pro' }],
    fennolux: ['MWM 1014 Lux', { brand: 'mordan', series: 'fennolux' }],
    emptyTank: ['PWM 1014 Pass', { brand: 'pelva', series: 'sarnoPro', ...autodose, status: 'dvMode=1 rtaB=1' }],
    tankPass: ['PWM 914 Pass', { brand: 'pelva', series: 'sarnoPro', ...autodose, status: 'dvMode=1' }],
    contentsOnly: ['PWM 610', { brand: 'pelva', series: 'virtual', connectivity: 'nfc' }],
  },
);

/**
 * The new pages aren't part of the shared row here; the model `newPages` brings them itself. `odd`
 * sends its programs through `oddly`, where ranges of up to 20 values become lists and the delays
 * rotate by position: the first program gets a fixed 0, the second a list starting at 0, the third
 * one starting at 180, and the fourth a fixed 0 again.
 */
export const washerDryers = modelsOf(
  'WD',
  {
    ...washer,
    programs: (attributes) => washingPrograms(true, attributes),
  },
  {
    kormelPro: ['TWD 9614', { series: 'kormelPro' }],
    lindraPro: ['PWD 8514', { brand: 'pelva', series: 'lindraPro' }],
    plovendar: ['TWD 10716', { series: 'plovendar', attributes: onVqp }],
    mordan: ['MWD 9614', { brand: 'mordan', series: 'kormelPro' }],
    kw2: ['PWD 7412', { brand: 'pelva', series: 'kw2' }],
    odd: [
      'PWD 7412 Plus',
      { brand: 'pelva', series: 'kw2', programs: (attributes) => oddly(washingPrograms(true, attributes)) },
    ],
    wash4k1: ['TWD 9641', { series: '4k1', attributes: onVqp }],
    wash4k7: ['TWD 10647', { series: '4k7', ...autodose }],
    newPages: ['TWD 11716', { series: 'zeth', attributes: onVqp, sections: newPages }],
  },
);
