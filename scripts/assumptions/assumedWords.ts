/*
 * Lists the app's words that the maker hasn't confirmed, grouped by what a person loses if they
 * are wrong. `usesOf` gathers them from three sources: names out of the types, which the caller
 * passes in, tables of the app's modules, and matches of patterns in the source code.
 * `assumedWords` then takes out what is known, marks what requests use as well and drops whatever
 * is left empty. The order of the entries in `usesOf` counts, since a word that one pattern has
 * picked isn't offered to later ones.
 */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { statedWords } from '../../cloud/dialect/statedWords.ts';
import { makerWords } from '../../src/services/model/makerWords.ts';

/** Words of the app, by the file that has them. */
type WordsByFile = Readonly<Record<string, readonly string[]>>;
/**
 * One question and the words it is about. The file beside the words is printed behind them, as the
 * place where they can be changed.
 */
type Use = readonly [use: string, words: WordsByFile];

const root = join(import.meta.dirname, '../..');
const DASHBOARDS = 'src/screens/appliance-dashboard/dashboards';

/**
 * Keeps a file even if none of its words fit. `assumedWords` leaves out such empty lists when it
 * writes the lines.
 */
const onlyThose = (words: WordsByFile, fit: (word: string) => boolean): WordsByFile =>
  Object.fromEntries(Object.entries(words).map(([file, own]) => [file, own.filter(fit)]));

/** Picks words by a pattern, without those that an earlier one has picked. */
function pickerOf(words: WordsByFile) {
  // Belongs to one picker alone and lasts as long as that picker, so each call has an effect on
  // the calls after it.
  const earlier: RegExp[] = [];
  return (pattern: RegExp) => {
    // With `doorStatus` among the words, `/^(door|lock)Status$/` picks it, and a later `/./`
    // passes over it. Patterns must not have the flag "g": `test` would then go on from where the
    // last match ended and miss words.
    const picked = onlyThose(words, (word) => pattern.test(word) && !earlier.some((other) => other.test(word)));
    // Has to come after the filter. If the pattern were in the list before, it would rule out each
    // word that it matches itself, and nothing would be picked.
    earlier.push(pattern);
    return picked;
  };
}

/** What the group of a pattern finds in the source code. */
const wordsIn = (files: string, pattern: RegExp): WordsByFile =>
  Object.fromEntries(
    globSync(files, { cwd: root, exclude: ['**/*.{test,stories}.*', 'src/appliances/{catalogue,demo}/**'] }).map(
      (file) => [
        file.replaceAll('\\', '/'),
        Array.from(readFileSync(join(root, file), 'utf8').matchAll(pattern), ([, word = '']) => word),
      ],
    ),
  );

/** The app's words by what a person loses if the maker has others; the worst first. */
async function usesOf(
  parameters: WordsByFile,
  attributes: WordsByFile,
): Promise<Readonly<Record<string, readonly Use[]>>> {
  // The words are read from the tables that the app itself works with, so an entry added there is
  // asked about without a change here. Whether keys or values are taken below depends on the
  // table: for `CIAM_ERROR` the words are its keys, for `FamilyNotice` its values.
  const { CIAM_ERROR } = await import('@/account/model/ciamErrors');
  const { SharingRefusal } = await import('@/account/family/model/sharingRefusals');
  const { refusals } = await import('@/appliances/model/commandProblems');
  const { FamilyNotice } = await import('@/notifications/model/familyNotices');
  const { NoticeType } = await import('@/notifications/model/NoticeType');
  const { noticeActionTypes } = await import('@/notifications/model/NotificationAction');
  const { OtaJobUpdateMap } = await import('@/services/model/records/OtaCampaign');
  const { AvailableArticleLanguagesKey, UnitConfiguration } =
    await import('@/services/configuration/model/configEnums');
  const { hobDishes } = await import('@/services/model/guided/hobDishes');
  const { microwaveDishes } = await import('@/services/model/guided/microwaveDishes');
  const { ovenDishes } = await import('@/services/model/guided/ovenDishes');
  const { probeDishes } = await import('@/services/model/guided/probeDishes');
  const heatPumps = await import('@/screens/appliance-dashboard/dashboards/heat-pumps/model/configuration');
  const labels = await import('@/screens/appliance-dashboard/dashboards/laundry-features/wardrobe/model/careSymbols');

  // Parameters and attributes have a picker each, so that they don't take words from one another.
  // `/^(steam|residualWater|descaling)/` on the parameters leaves the attribute `descaling` to be
  // picked by `/^descaling$/`.
  const status = pickerOf(parameters);
  const model = pickerOf(attributes);
  // The calls of `status` and `model` run from top to bottom as the object is built. Narrow
  // patterns therefore stand first, and `/./` near the end takes all that no other has picked. A
  // new pattern for either has to go above its `/./`, or it finds nothing. If two patterns match
  // the same word, it appears under the upper one, which is the worse loss.
  return {
    'People could be hurt': [
      [
        'attribute: the kind of an oven\'s probe, "wired" or "wireless". It limits how hot the oven may get',
        model(/^probeType$/),
      ],
      ["parameters: the battery of a probe, which tells the same where the model doesn't", status(/^batteryAvailable/)],
      ["parameters: when a heat pump disinfects the tank's water", status(/SterilizationMode$/)],
      [
        "`state` of a firmware update. While it's running, nobody may start the appliance",
        { 'src/services/model/records/OtaCampaign.ts': Object.keys(OtaJobUpdateMap) },
      ],
    ],
    'A page or a flow could stay empty': [
      [
        '`error` of a refused sign-in or sign-up, such as a wrong password',
        { 'src/account/model/ciamErrors.ts': Object.keys(CIAM_ERROR) },
      ],
      [
        'guided cooking: dishes, ways to cook them, how well done',
        {
          'src/services/model/guided/hobDishes.ts': hobDishes.flatMap(({ category, food, mode, levels = {} }) => [
            category,
            food,
            mode,
            ...Object.keys(levels),
          ]),
          'src/services/model/guided/microwaveDishes.ts': microwaveDishes.flatMap(({ cluster, food }) => [
            cluster,
            food,
          ]),
          'src/services/model/guided/ovenDishes.ts': ovenDishes.flatMap(({ technique, food, levels = {} }) => [
            technique,
            food,
            ...Object.keys(levels),
          ]),
          'src/services/model/guided/probeDishes.ts': probeDishes.flatMap(({ food, modes, core }) => [
            food,
            ...modes,
            ...(typeof core === 'object' ? Object.keys(core) : []),
          ]),
        },
      ],
      [
        'guided washing, drying and dishes: the choices that the cloud offers',
        wordsIn(
          `${DASHBOARDS}/laundry-features/suggestions/texts/en.json`,
          /"SUGGESTION\.(?:FABRIC|DISHES|COLOUR|LOAD)\.([A-Z_]+)(?<!_HINT)"/g,
        ),
      ],
      [
        'care symbols that the cloud has recognised on a label, and in its rules for washers and dryers',
        { [`${DASHBOARDS}/laundry-features/wardrobe/model/careSymbols.ts`]: Object.values(labels.symbolGroups).flat() },
      ],
      [
        'values of the attributes `configSetup` and `zoneNType`: what is installed around a heat pump',
        {
          [`${DASHBOARDS}/heat-pumps/model/configuration.ts`]: [
            ...Object.values(heatPumps.ConfigurationSetup),
            ...Object.values(heatPumps.ZoneType),
          ],
        },
      ],
      ["attributes: a refrigerator's zones, and what its variable rooms are", model(/^(zones|vtRoom\d)$/)],
      ['parameters: what an air scanner measures', status(/^(pm\w+|voc)$/)],
      ['parameters: the energy that heat pumps and water heaters have used', status(/^energy/)],
      ['parameters: the ice maker', status(/^(iceMaker|quickIce)/)],
      ["attribute: how many of a person's own recipes an oven stores", model(/^jolly/)],
      ['parameter: the package of those recipes', status(/^jolly/)],
    ],
    'A feature could be missing': [
      [
        '`actionName` of a notice\'s button. What stands before its last "/" doesn\'t matter',
        { 'src/notifications/model/NotificationAction.ts': Object.keys(noticeActionTypes) },
      ],
      [
        '`type` of a notice, to which the app adds pictures, questions and the reminder at home',
        { 'src/notifications/model/NoticeType.ts': Object.keys(NoticeType) },
      ],
      [
        '`type` of a notice after which the app reads the family and its appliances again',
        { 'src/notifications/model/familyNotices.ts': Object.values(FamilyNotice) },
      ],
      [
        'programs that the app looks for by their names',
        {
          ...wordsIn(
            'src/{appliances,programs,scheduling,screens,services/model/guided}/**/*.{ts,tsx}',
            /\b(PROGRAMS\.[A-Z]+\.\w+)/g,
          ),
          'src/services/model/guided/ovenDishes.ts': ovenDishes.map(({ program }) => program),
        },
      ],
      [
        "how often a robot's plan is repeated",
        wordsIn(
          '{src/scheduling/model/frequency,src/**/robot/schedule/model/weeks}.ts',
          /'(RVC\.SCHEDULE_DRAWER_\w+\.EVERY\w*|RVC\.SCHEDULE_DRAWER_\w+\.ON_DAYS)'/g,
        ),
      ],
      ["parameters: the purifier's diffuser", status(/^aroma/)],
      [
        'parameters: salt, rinse aid, detergent and tanks of washers, dryers and dishwashers',
        status(/^(salt|rinse|det|soft|waterTank|statusBox|rta)/),
      ],
      ["parameters: a steam oven's water and descaling", status(/^(steam|residualWater|descaling)/)],
      [
        'parameter: drains a steam oven',
        { [`${DASHBOARDS}/ovens/dashboard/OvenNotices.tsx`]: ['waterDischargeStatus'] },
      ],
      ['attribute: whether an oven has to be descaled', model(/^descaling$/)],
      [
        "parameters: why something can't start now: a door, a lock, the wrong jug",
        status(/^(door|lock)Status$|^jugType$/),
      ],
      ['attributes: special drawers of refrigerators', model(/^(tarNix|combinedRooms)/)],
      ["parameters: a heat pump's heating curve", status(/^(climaticControl|manualCurve|curveOffset)/)],
      ["parameters: a heat pump's turbo mode", status(/^turbo/)],
      ['parameter: the hot water that is left', status(/^waterLevel$/)],
      ["attributes: the season's recipes", model(/^seasonal/)],
      ['attribute: whether a new appliance needs a second download', model(/^epp/)],
    ],
    'A detail could be missing': [
      ['why an appliance refuses a command', { 'src/appliances/model/commandProblems.ts': Object.keys(refusals) }],
      [
        '`code` of the `error` with which the cloud refuses something about a family',
        { 'src/account/family/model/sharingRefusals.ts': Object.keys(SharingRefusal) },
      ],
      [
        'counters of the maintenance, which show what is due',
        wordsIn(`${DASHBOARDS}/**/upkeep.ts`, /\bcare\(\s*'(\w+)'/g),
      ],
      ['parameters: single readings and settings', status(/./)],
      ['attributes: variants of texts and help', model(/./)],
      [
        "`ancillaryParameters` of a washer's programs",
        {
          'src/programs/detail/model/doses.ts': ['powderDetergentDose'],
          [`${DASHBOARDS}/laundry/model/isProgramPG.ts`]: ['partnerProgram'],
        },
      ],
      [
        'parameters that only programs have',
        {
          [`${DASHBOARDS}/refrigerators/model/switchZoneModes.ts`]: ['modeZ4'],
          [`${DASHBOARDS}/small-appliances/programs/model/smallSettings.ts`]: ['keepWarmTime'],
        },
      ],
      ['a value of the attributes `vtRoomN`', { [`${DASHBOARDS}/refrigerators/model/zoneSources.ts`]: ['grevoli'] }],
      [
        'series and their versions',
        {
          'src/appliances/model/series.ts': ['telvoza2d'],
          'src/appliances/model/laundrySeries.ts': ['4k3', 'nkw63', 'plomb529'],
          'src/appliances/model/laundryTraits.ts': ['qirm'],
          'src/appliances/state/applianceFacts.ts': ['kestova2d'],
        },
      ],
      [
        'keys and values of the configuration',
        {
          'src/appliances/model/SECTION_ENUM.ts': ['ENABLE_NEW_SPECIAL_FEATURES'],
          'src/services/configuration/model/configEnums.ts': [
            ...Object.values(UnitConfiguration),
            ...Object.values(AvailableArticleLanguagesKey),
          ],
          'src/services/configuration/state/configSlice.ts': ['faq'],
          'src/screens/enrollment/last-steps/ExtendedWarrantyScreen.tsx': ['terms'],
        },
      ],
      [
        '`resultCode` for an appliance whose certificate is refused',
        { 'src/screens/enrollment/epics/registrationEpics.ts': ['4003'] },
      ],
      [
        "texts of a coupon's page",
        {
          'src/screens/content/campaigns/model/Campaign.ts': [
            'headText',
            'headImg',
            'petImg',
            'subDescription',
            'loaderColorN',
          ],
        },
      ],
    ],
  };
}

/** The app itself raises these notices and this error. */
const own = 'DATA_REFUSED END_CYCLE_REMINDER END_CYCLE_REMINDER_DW INFUSION_TIMER LOCATION_NEEDED SUPERMARKET_ARRIVAL';
/**
 * Each value of `statedWords` is a text with words between spaces or line breaks. `trim` keeps a
 * break at either end from becoming an empty word.
 */
const stated = [own, ...Object.values(statedWords)].flatMap((words) => words.trim().split(/\s+/));
/**
 * Types give numbered names with "N", so a maker's word `tempZ1` has to count for `tempZN` too.
 * Just the first number is replaced: `zone1Temp2` becomes `zoneNTemp2`. A word without a number
 * comes out twice, which the set below absorbs.
 */
const named = Object.keys(makerWords).flatMap((word) => [word, word.replace(/\d+/, 'N')]);
/**
 * Words are compared exactly, including upper and lower case.
 */
const known = new Set([...stated, ...named]);

/** Those about which nothing is known yet. "*" marks one that requests use as well, maybe for something else. */
export async function assumedWords(parameters: WordsByFile, attributes: WordsByFile, inRequests: ReadonlySet<string>) {
  // Entries keep the order in which `usesOf` has written them, so the worst losses are printed
  // first.
  const groups = Object.entries(await usesOf(parameters, attributes));
  // The heading of a loss is printed even if all its words are known by now.
  return groups.flatMap(([loss, uses]) => [
    `\n## ${loss}`,
    ...uses.flatMap(([use, words]) => {
      // For `{ 'a.ts': ['x', 'x', 'y'] }` with `y` known, this gives the single line "  x
      // (a.ts)", or "  x*   (a.ts)" if requests use `x` as well.
      const lines = Object.entries(words).flatMap(([file, all]) => {
        // Repeated words are dropped within one file only. A word that two files have is listed
        // for both, as it would have to be changed in both.
        const asked = [...new Set(all)].filter((word) => !known.has(word));
        // The mark is added after the known words are out, since "x*" would match none of them.
        const marked = asked.map((word) => (inRequests.has(word) ? `${word}*` : word));
        return asked.length > 0 ? [`  ${marked.join(', ')}   (${file})`] : [];
      });
      // A question whose words are all known disappears together with its files, so nobody is
      // asked it again.
      return lines.length > 0 ? [`\n${use}`, ...lines] : [];
    }),
  ]);
}
