/*
 * Builds the programs of a washing machine or washer-dryer and fits them to the model's platform
 * and dosing tanks. A wash goes through its steps in a set order: stains, drying, doses, then the
 * platform's own parameter names, and last the minutes that each choice adds. The order matters
 * because later steps look for parameters that earlier ones add or replace. Drying alone,
 * refreshing and upkeep come from separate tables and skip these steps.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { DRY_LEVELS, eachProgram, makePrograms, type Notes, type ProgramTable } from '../programTable';
import { ruleOf, timesOf, withCosts, withNotes, withRules, withTimes, type Costs } from './extend';
import { stainMinutes, withStains } from './stains';

type Attributes = Readonly<Record<string, string | undefined>>;

/**
 * Apart from 0, these values must match the keys of `timedDrying`.
 */
const DRY_MINUTES = '0*|30|60|90|120';
/**
 * Each choice maps to itself, since it is already in minutes. Both the drying programs and the
 * washes that can go on to dry use this map.
 */
const timedDrying = { dryTimeMM: { 30: 30, 60: 60, 90: 90, 120: 120 } };

/**
 * `delayTime` and `dirtyLevel` are also read from here by the refreshing table and the VQP
 * dialect, so a change reaches those too.
 */
const common = {
  delayTime: '0..1440/30=0',
  dirtyLevel: '1|2*|3',
  '+programFamily': 'standard*',
  '+remoteVisible': '1',
};

/**
 * The names on the right are also keys in `dialects` and `costs`, and `prewash` decides which
 * programs treat stains. Renaming one only here would make those lookups pass it over without an
 * error.
 */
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
    PETS                       105     30|40*|60       0..1200/200=1000 4      -     3*     2     hygiene   -              smooth+rinse
  `,
};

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
    dryTimeMM: DRY_MINUTES,
    '+programType': 'D',
    '+dryType': 'C',
    '+programFamily': 'standard*',
    '+remoteVisible': '1',
  },
  times: timedDrying,
  rows: `
    program        prCode minutes +suggestedLoadD energy cluster   dryMinutes
    DRY_COTTON     31     170     6               2*     cotton    115|135|170|195
    DRY_SYNTHETICS 32     95      3               3*     synthetic 60|75|95|115
  `,
};

/**
 * The codes must match the keys of `refreshHeat`, or a choice would have no heat assigned to it.
 */
const REFRESH_LEVELS = 'H1*|H2|H3|H4|H5|H6';

/** Steam without a wash. What is in the drum is told by ancillary parameters, and decides the heat. */
const refreshing: ProgramTable = {
  prefix: 'PROGRAMS.WM_WD.',
  common: {
    prPosition: '40',
    delayTime: common.delayTime,
    tempLevel: '1|2|3|4*',
    '+programType': 'SD',
    '+programFamily': 'standard*',
    '+remoteVisible': '1',
    '+dryLevel': REFRESH_LEVELS,
    '+dryType': REFRESH_LEVELS,
    '+steamType': REFRESH_LEVELS,
  },
  rows: `
    program      prCode minutes washKg +suggestedLoadD energy water cluster
    VQP_E_STROVA 41     25      1.5    1.5             5*     5     quick
  `,
};

/**
 * H1, the starred code, leads to 4, which is also the starred `tempLevel`, so the starting choices
 * agree. H3 and H4 both lead to 1.
 */
const refreshHeat = { tempLevel: { dryLevel: ruleOf(Object.entries({ H1: 4, H2: 3, H3: 1, H4: 1, H5: 3, H6: 4 })) } };

/**
 * Only differences from the program's default count, scaled by its length. In a program of 68
 * minutes that proposes 30 degrees, 40 degrees adds (12 - 6) * 68 / 150, rounded to 3. A default
 * without an entry, such as `off`, counts as 0. `mainWashTime` runs from 10 to 90 in steps of 5,
 * at one minute for each minute, so 30 stands at 20. Both the general names and those of the
 * platforms are listed; parameters that a program lacks are skipped.
 */
const costs: Costs = {
  temp: { 20: 0, 30: 6, 40: 12, 60: 28, 90: 45 },
  dirtyLevel: { 1: 0, 2: 12, 3: 30 },
  rinseIterations: { 1: 0, 2: 9, 3: 18, 4: 27, 5: 36 },
  mainWashTime: Object.fromEntries(Array.from({ length: 17 }, (_, step) => [10 + 5 * step, 5 * step])),
  stainType: stainMinutes,
  prewash: { 1: 18 },
  tresk_SoakPrewashSelection: { 1: 18, 2: 40 },
  hygiene: { 1: 20 },
  acquaplus: { 1: 8 },
  extraRinse1: { 1: 10 },
  extraRinse2: { 1: 20 },
  extraRinse3: { 1: 30 },
  steamLevel: { 1: 24, 2: 16, 3: 20 },
  fastMode: { 1: -40 },
  speedUpStatus: { 1: -20 },
  intensiveMode: { 1: 30 },
  strongStatus: { 1: 12 },
  energySavingStatus: { 1: 45 },
};

/** By platform and parameter: what a program with that parameter has in its place. */
const dialects: Readonly<Record<string, Readonly<Record<string, Notes>> | undefined>> = {
  VQP: {
    dirtyLevel: { dirtyLevel: common.dirtyLevel, rinseIterations: '1|2|3*|4|5', mainWashTime: '10..90/5=30' },
    prewash: { tresk_SoakPrewashSelection: '0*|1|2' },
    steamLevel: { steamLevel: '0*|1|2|3', permanentPressStatus: 'off', antiCreaseTime: '0..360/360=0' },
    goodNight: { nightWashStatus: 'off' },
    dryLevel: { dryLevel: `0|${DRY_LEVELS}`, dryLevelAllowed: `0|${DRY_LEVELS}`, dryProgFlag: 'off' },
  },
  JXB: {
    acquaplus: {
      fastMode: 'off',
      speedUpStatus: 'off',
      intensiveMode: 'off',
      strongStatus: 'off',
      energySavingStatus: 'off',
    },
    anticrease: { anticrease: 'off', permanentPressStatus: 'off', freshAirStatus: 'off' },
  },
};

/**
 * Each entry sees the result of the one before. Where the program has the named parameter, it is
 * removed and the notes take its place; to survive it must be named again in them, as `dirtyLevel`
 * is on VQP. An unknown or missing platform leaves the program as it is.
 */
const inDialect = (program: CommandDefinition, platform = '') =>
  Object.entries(dialects[platform] ?? {}).reduce(
    (before, [name, notes]) => (before.parameters?.[name] ? withNotes(before, notes, name) : before),
    program,
  );

/**
 * The text form matters: `DOSING_TANK` is made by adding a further value at its end.
 */
const DOSES = '0|70|100*|120';
/** "7" is a tank that is set aside. */
const [DOSING_TANK, IDLE_TANK] = [`${DOSES}|7`, '0*|70|100|120|7'];

/** Two tanks are switched or dosed, by platform. Of more, each has a parameter of its own. */
function dosing({ option, drawerType = '', platform }: Attributes): Notes {
  // A model without the `option` attribute, or without `autodose` somewhere in it, gets no dosing
  // parameters.
  if (!option?.includes('autodose')) return {};
  // `parseInt` reads the leading number of the text. With none it gives NaN, which is not above 2,
  // so the model is handled as one with two tanks. Above two, tanks 1 and 2 start at 100 and tanks
  // 3 and 4 at 0.
  if (Number.parseInt(drawerType) > 2)
    return Object.fromEntries(
      [1, 2, 3, 4].map((tank) => [`autodosePercentBox${tank}`, tank <= 2 ? DOSING_TANK : IDLE_TANK]),
    );
  // The switches are also what a model without a platform gets.
  return platform === 'JXB'
    ? { detergentPercent: DOSES, softenerPercent: DOSES }
    : { autoDetergentStatus: 'on', autoSoftenerStatus: 'on' };
}

/** Quarters of a cap for a full drum. Powder is for programs that get warm enough to dissolve it. */
function doses({ parameters, ancillaryParameters }: CommandDefinition): Notes {
  // A load that is fixed has no default of its own, so its fixed value stands in. The program must
  // have `suggestedLoadW`, or the dose would read NaN.
  const { fixedValue, defaultValue = fixedValue } = ancillaryParameters?.suggestedLoadW ?? {};
  // One quarter for every 3 kg begun: 9 kg gives 3, 5 kg gives 2 and 2.5 kg gives 1.
  const quarters = String(Math.ceil(Number(defaultValue) / 3));
  // One offered temperature of 40 or more is enough, even if it is not the proposed one: MIXED
  // proposes 30 but offers 40.
  const getsWarm = parameters?.temp?.enumValues?.some((degrees) => Number(degrees) >= 40);
  return { '+liquidDetergentDose': quarters, ...(getsWarm && { '+powderDetergentDose': quarters }) };
}

/** Made with a detergent maker, who asks afterwards how it went. */
const partnerOf = ({ programName }: CommandDefinition): Notes =>
  programName?.endsWith('.IOT_WASH_PERFECT_WHITE') ? { '+partnerProgram': '1' } : {};

/** A washer-dryer adds drying to the programs that allow it. */
function withDrying(program: CommandDefinition, dries: boolean) {
  // Takes the times by dryness level out, so that a program that only washes does not carry drying
  // minutes.
  const { dryLevel, ...remainingTimes } = timesOf(program);
  // A washer-dryer also has programs without drying times, such as WOOL_HAND_WASH. They stay plain
  // washes here.
  if (!dries || !dryLevel) return withNotes({ ...program, remainingTimes }, { '+programType': 'W' });
  // `dryLevel` has to be in place before `inDialect` runs, because VQP looks for it to add its own
  // drying parameters.
  const notes = { dryLevel: `0|${DRY_LEVELS}`, dryTimeMM: DRY_MINUTES, '+dryType': 'C', '+programType': 'W+D' };
  // This starts from `program` with its times untouched, so the minutes by dryness level stay
  // beside those by the clock.
  return withTimes(withNotes(program, notes), timedDrying);
}

/**
 * `dries` decides between washer and washer-dryer; the attributes decide platform and dosing.
 */
export function washingPrograms(dries: boolean, attributes: Attributes) {
  const { platform } = attributes;
  const washes = eachProgram(makePrograms(washing), (plain) => {
    // Read from the plain program, since on VQP `prewash` is later replaced by another parameter.
    const treatsStains = plain.parameters?.prewash !== undefined;
    // Stains come first so that `stainType` is there when the costs are worked out. Doses and
    // partner are read from `plain`, as the steps before do not change what they look at.
    const program = withNotes(withDrying(treatsStains ? withStains(plain) : plain, dries), {
      ...dosing(attributes),
      ...doses(plain),
      ...partnerOf(plain),
    });
    // Costs come after the dialect, so that minutes are told for the parameters the program ends
    // up with, such as `tresk_SoakPrewashSelection` in place of `prewash`.
    return withCosts(inDialect(program, platform), costs);
  });
  // A condition that fails spreads nothing. Refreshing depends on the platform alone, not on
  // `dries`. Where two groups had a program of the same name, the later one would win.
  return {
    ...washes,
    ...(dries && makePrograms(washerDrying)),
    ...(platform === 'VQP' && eachProgram(makePrograms(refreshing), (program) => withRules(program, refreshHeat))),
    ...makePrograms(washingExtras),
  };
}
