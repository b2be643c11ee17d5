/*
 * Builds the program lists of several kinds of dryer from one table. The exported functions go
 * through `dryerOf`, directly or by way of one another, and it hands on only programs whose
 * `dryLevel` is not fixed. `programsByFabric` then goes over the result a second time to reach
 * REFRESH by name, and `programsWithHighLevels` builds on that. There the keys of the dryness
 * times move up by 11 along with the levels, 1 to 12 and 4 to 15, so that each level still finds
 * its minutes.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { eachProgram, makePrograms, type Notes, type ProgramTable } from '../programTable';
import { timesOf, withNotes, withRules, withTimes } from './extend';

/**
 * An attribute may be missing; the notes that depend on it are then left out.
 */
type Attributes = Readonly<Record<string, string | undefined>>;

/**
 * Kept apart from the rows of `dryingExtras`, since CHECKUP names a family of its own.
 */
const family = { '+programFamily': 'standard*', '+remoteVisible': '1' };

/** A heat-pump dryer of 9 kg. `dryMinutes` go from iron dry to extra dry; `minutes` are those of the proposed level. */
const drying: ProgramTable = {
  prefix: 'PROGRAMS.TD.',
  common: { ...family, delayTime: '0..1440/30=0', '+programType': 'D', '+dryType': 'C' },
  options: { smooth: 'anticrease bestIroning', crease: 'anticrease', night: 'goodNight' },
  rows: `
    program    minutes dryLevel dryMinutes      +suggestedLoadD energy cluster   options
    ECO_COTTON 185     3        -               9               5*     eco       night
    COTTON     165     1|2|3*|4 125|140|165|185 9               4*     cotton    smooth+night
    MIXED      95      1|2|3*|4 70|80|95|110    4               4*     ai        smooth+night
    SYNTHETICS 80      1|2|3*|4 55|65|80|95     4               4*     synthetic smooth+night
    DELICATES  55      1|2*|3   45|55|65        2               4*     delicate  smooth
    WOOL       70      2        -               1               4*     delicate  -
    SHIRTS     48      1*|2|3   48|55|65        3               4*     cotton    smooth
    SPORTSWEAR 60      2|3*     50|60           3               4*     sport     crease
    JEANS      110     1|2|3*   90|100|110      4               3*     cotton    smooth
    TOWELS     150     3|4*     135|150         5               3*     home      night
    BEDDING    140     3*|4     140|160         5               3*     home      night
    BABY_CARE  130     3|4*     115|130         4               3*     hygiene   night
    QUICK_35   35      3        -               1               4*     quick     -
    REFRESH    20      1        -               1.5             5*     quick     -
    PET_HAIR   30      1        -               3               4*     hygiene   -
  `,
};

/**
 * `dryerOf` adds these unchanged and last, so a program of the same name would replace the one
 * from `drying`. Position 20 lies beyond the fifteen rows of that table, which state no position.
 */
const dryingExtras: ProgramTable = {
  prefix: 'PROGRAMS.TD.',
  common: { prPosition: '20', '+programType': 'D', '+remoteVisible': '1' },
  rows: `
    program prCode minutes +programFamily
    CHECKUP 21     5       diagnostic*
  `,
};

/** Changes the programs that leave the dryness to the person. The others are as they are. */
const dryerOf = (change: (program: CommandDefinition) => CommandDefinition) => ({
  ...eachProgram(makePrograms(drying), (program) =>
    program.parameters?.dryLevel?.typology === 'fixed' ? program : change(program),
  ),
  ...makePrograms(dryingExtras),
});

/**
 * Offers drying by the clock beside drying by level. The times map each choice to itself, 90 to
 * 90, because the value is already in minutes; 0 has no entry. `withTimes` merges, so the times by
 * dryness level remain. A new choice has to be added both to the text and to the map. `notes` come
 * after `dryTimeMM` and would override it.
 */
const byMinutes = (program: CommandDefinition, notes: Notes) =>
  withTimes(withNotes(program, { dryTimeMM: '0*|30|60|90|120|150', ...notes }), {
    dryTimeMM: { 30: 30, 60: 60, 90: 90, 120: 120, 150: 150 },
  });

/**
 * REFRESH does not keep this range in `programsByFabric`, which gives it `1|2*|3`.
 */
const HEAT = '1|2|3*|4';

/**
 * Added only on the VQP platform, and only to programs that pass through the change in `dryerOf`;
 * those with a fixed dryness get none of it.
 */
const onVqp: Notes = {
  tempLevel: HEAT,
  dryProgFlag: 'on',
  sterilizationStatus: 'off',
  ironRemindStatus: 'off',
  permanentPressStatus: 'off',
  antiCreaseTime: '0..360/360=0',
  '+tumblingStatus': 'off',
};

/**
 * Spreading `false` or `undefined` adds nothing, so each group of notes appears only when its
 * condition holds. `photoPlasmaFunction` is tested for being a non-empty text, whatever that text
 * says.
 */
export const dryingPrograms = ({ platform, photoPlasmaFunction }: Attributes) =>
  dryerOf((program) =>
    byMinutes(program, { ...(platform === 'VQP' && onVqp), ...(photoPlasmaFunction && { photoPlasmaStatus: 'off' }) }),
  );

/** Older dryers number their times. */
export const programsByIndex = () =>
  dryerOf((program) =>
    withTimes(withNotes(program, { dryTime: '0*|4|3|2|1' }), { dryTime: { 1: 120, 2: 90, 3: 60, 4: 30 } }),
  );

/**
 * The keys are the values of the `texture` parameter that REFRESH receives, so both must change
 * together. They reach the program as the names in its rules, beside a rule table that is empty.
 */
const textures = { 1: 'COTTON', 2: 'SYNTHETIC', 3: 'DELICATE', 4: 'WOOL' };

/** Dryers on which heat and air are set, and whose refreshing asks for the fabric. */
export const programsByFabric = () =>
  eachProgram(
    dryerOf((program) =>
      byMinutes(program, { tempLevel: HEAT, windSpeedLevel: '1|2|3*|4|5', sterilizationStatus: 'off' }),
    ),
    (program) =>
      program.programName === 'PROGRAMS.TD.REFRESH'
        ? withRules(
            withNotes(program, { texture: '1*|2|3|4', tempLevel: '1|2*|3' }),
            {},
            { textureName: { texture: textures } },
          )
        : program,
  );

/** The same, but its cotton counts dryness from 12 to 15. */
export const programsWithHighLevels = () =>
  eachProgram(programsByFabric(), (program) =>
    program.programName === 'PROGRAMS.TD.COTTON'
      ? withTimes(withNotes(program, { dryLevel: '12|13|14*|15' }), {
          dryLevel: Object.fromEntries(
            Object.entries(timesOf(program).dryLevel ?? {}).map(([level, minutes]) => [Number(level) + 11, minutes]),
          ),
        })
      : program,
  );
