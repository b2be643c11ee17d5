/*
 * Checks the program engine against the simulated cloud: what a draft shows must be what the start
 * command sends, what the appliance accepts and how long it runs. The main test opens each start
 * program of the tested models, walks through its choices and collects faults as readable lines,
 * so an empty list means success. `faultsOf` does the comparison for one draft, and `refusalOf`
 * asks the cloud's own rules whether they would reject the parameters. Two smaller tests cover
 * missing texts and the refusals themselves.
 */
import { beforeAll, expect, test } from 'vitest';
import { isTD, isWashing } from '@/appliances/model/ApplianceType';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { checkTranslationAccuracy } from '@/app/core/translate';
import { dryers } from '@/appliances/catalogue/families/dryers';
import type { Model } from '@/appliances/catalogue/Model';
import { eachProgram } from '@/appliances/catalogue/programTable';
import { withNotes } from '@/appliances/catalogue/programs/extend';
import { catalogue } from '../../../cloud/appliances/catalogue';
import { eachAlone } from '../../../cloud/appliances/definitionsFor';
import { obstacleTo } from '../../../cloud/appliances/obstacles';
import { laundryMinutes } from '../../../cloud/appliances/programMinutes';
import { stripTDWMKeys } from './model/definitions';
import { changeDraft } from './model/draft/changeDraft';
import { openDraft } from './model/draft/openDraft';
import { cycleOf, type Machine, type ProgramDraft } from './model/draft/ProgramDraft';
import { choicesOf, figuresOf, rowsOf, rowText } from './model/draft/readDraft';
import { PAGE_CLUSTERS } from './model/options/optionRows';
import { textsOf } from './model/values';
import { commandToSend } from './model/draft/commandToSend';
import { payloadOfStart } from './payloadOfStart';
import { machineOf } from './test/machineOf';
import { speakEnglish } from './test/speakEnglish';

// The texts must be loaded first, since rows are checked for untranslated keys.
beforeAll(speakEnglish);

/**
 * Drying and extra rinse are added by hand to the clusters of the page, so that their rows are
 * compared too.
 */
const allRows = (draft: ProgramDraft) =>
  [...PAGE_CLUSTERS, 'drying' as const, 'extraRinse' as const].flatMap((cluster) => rowsOf(draft, cluster));

/**
 * One string for each row, such as "temp=40"; joined, they serve to compare two drafts and to name
 * the draft in a fault.
 */
const shownIn = (draft: ProgramDraft) => allRows(draft).map(({ key, value }) => `${key}=${value}`);

/**
 * The state is fixed to a ready appliance with an empty status, so the answer depends on the
 * program and the parameters. Undefined means that nothing stands in the way.
 */
const refusalOf = ({ commands }: Machine, programName: string, parameters: Record<string, string>) =>
  obstacleTo({
    commandName: 'startProgram',
    state: 'ready',
    status: {},
    endsByItself: true,
    startsLaundry: true,
    startsOver: false,
    parameters,
    powerName: undefined,
    definitions: eachAlone(commands.startProgram?.[programName]?.parameters),
  });

/**
 * All differences between the values that a draft shows, those that it sends, and those that the appliance then
 * reports.
 */
function faultsOf(machine: Machine, draft: ProgramDraft): string[] {
  const { programName, parametersUIScreen } = draft.command;
  const { program, type, isTresk } = cycleOf(machine, programName);
  // Built with the same two functions that the app uses for a start, and with the minutes that the
  // draft shows.
  const payload = payloadOfStart(machine, commandToSend(machine, draft), figuresOf(machine, draft).minutes);
  // `textsOf` turns numbers into strings and drops empty values, so that the strict comparison
  // with the rows' values below works.
  const sent = textsOf(stripTDWMKeys(payload.parameters));
  // Such a dryer also gets the value of the drying method that isn't selected.
  const used = parametersUIScreen.drying?.selectedDependency;
  const rows = allRows(draft).filter((row) => !(isTresk && isTD(type) && row.cluster === 'drying' && row.key !== used));
  // The expected duration is computed from what was sent and not from the draft. For type NC it is
  // the sent `cycleTime`; for the others the sent values override those mapped from the program's
  // definitions.
  const runs =
    type === 'NC'
      ? Number(sent.cycleTime)
      : laundryMinutes(program, { ...mapCommandParameters(program.parameters), ...sent });
  // Opening the sent payload again must lead to the same rows, otherwise a value was lost or
  // altered on the way out.
  const reopened = openDraft(machine, { command: payload })!;
  return [
    refusalOf(machine, programName, textsOf(payload.parameters)),
    ...rows.map(
      ({ key, value, model }) => model === 'basic' && sent[key] !== value && `${key}: ${value} sent as ${sent[key]}`,
    ),
    ...rows.map((row) => /^--$|[A-Z]_|\.[A-Z]/.test(rowText(row)) && `${row.key} reads ${rowText(row)}`),
    runs !== figuresOf(machine, draft).minutes && `runs for ${runs} minutes`,
    shownIn(reopened).join() !== shownIn(draft).join() && `reopens as ${shownIn(reopened).join()}`,
  ].flatMap((fault) => (fault ? [`${programName} ${shownIn(draft).join()}: ${fault}`] : []));
}

/** Of models that are equal for the engine only one is tested. */
const models = new Map(
  catalogue
    .filter(({ record }) => isWashing(record.applianceTypeName))
    .map((model) => {
      const { applianceTypeName, brand, series } = model.record;
      const { platform } = model.attributes;
      // What makes two models equal here. The series counts only for a model with a platform, and
      // the brand only as tresk or not.
      const kind = [
        applianceTypeName,
        brand === 'tresk',
        platform && series,
        model.attributes.option,
        model.programs(model.attributes),
      ];
      // The whole list serves as the key in JSON. Of models with the same key the last one stays
      // in the map.
      return [JSON.stringify([...kind, model.attributes.optCompatibility]), model];
    }),
);

/** The same dryer with steam, and with "by time" among its levels of dryness. It may lack a parameter. */
const steaming = (model: Model, ...lacking: string[]): Model => ({
  ...model,
  id: `${model.id}-steaming${lacking.map((name) => `-without-${name}`).join('')}`,
  // Only programs whose dry level is an enum are extended; the others pass through unchanged. The
  // names in `lacking` go on to `withNotes`.
  programs: (attributes) =>
    eachProgram(model.programs(attributes), (program) =>
      program.parameters?.dryLevel?.typology === 'enum'
        ? withNotes(program, { steamLevel: '0*|1|2|3', dryLevel: '1|2|3*|4|11' }, ...lacking)
        : program,
    ),
});
/**
 * The second dryer lacks `dryTimeMM`, and its id ends in "-steaming-without-dryTimeMM", which
 * tells it apart in the test titles.
 */
const steamers = [steaming(dryers.plomb4k1), steaming(dryers.plomb4k1, 'dryTimeMM'), steaming(dryers.plomb4k7)];
/**
 * The steaming dryers are added here only; the test of the texts below goes through `models`
 * without them.
 */
const tested = [...models.values(), ...steamers];

test.each(tested)('$id gets the shown values, accepts them, and runs for the shown time', (model) => {
  const machine = machineOf(model);
  // Each program is walked twice, once for each value of `isOnlyWashing`, which also decides the
  // direction.
  const faults = Object.keys(machine.commands.startProgram!).flatMap((programName) =>
    [false, true].flatMap((isOnlyWashing) => {
      let draft = openDraft(machine, { command: { programName } }, { isOnlyWashing })!;
      // Collected once from the freshly opened draft. An earlier choice may have changed the rows
      // by the time a later one is made, and such combinations are meant to be tested as well.
      const choices = allRows(draft).flatMap((row) => choicesOf(row).map(({ value }) => ({ [row.key]: value })));
      // The choices are made one after the other without a reset, from the top of the page to the bottom and the
      // reverse.
      const walk = [{}, ...(isOnlyWashing ? choices.toReversed() : choices)];
      // The assignment inside the call carries each result on to the next step: the third draft is
      // built on the second, not on the opened one. The empty first choice checks the draft before
      // anything is chosen.
      return walk.flatMap((choice) => faultsOf(machine, (draft = changeDraft(machine, draft, choice))));
    }),
  );
  // Three faults are enough to read; a single one already fails the test.
  expect(faults.slice(0, 3)).toEqual([]);
});

test('every row and option of every program has a text', () => {
  const keys = [...models.values()].flatMap((model) => {
    const machine = machineOf(model);
    return Object.keys(machine.commands.startProgram!)
      .flatMap((programName) => allRows(openDraft(machine, { command: { programName } })!))
      .flatMap(({ label, description, options }) => [label, description, ...options.map((option) => option.label)]);
  });
  // Only labels with a dot are taken for translation keys. The set keeps a missing key from being
  // listed once for each model.
  expect([...new Set(keys)].filter((key) => key.includes('.') && !checkTranslationAccuracy(key))).toEqual([]);
});

// The last column is the expected reason; undefined, as for the delay of 47 minutes, means that
// the command is accepted.
test.each([
  ['a temperature that it lacks', { temp: '50' }, 'VALUE_NOT_ALLOWED'],
  ['a spin between two steps', { spinSpeed: '900' }, 'VALUE_NOT_ALLOWED'],
  ['the code of another program', { prCode: '9' }, 'VALUE_NOT_ALLOWED'],
  ['steam together with drying', { steamLevel: '1', dryLevel: '2' }, 'OPTIONS_IN_CONFLICT'],
  ['a delay of any minutes', { delayTime: '47' }, undefined],
])('what a washer-dryer says to %s', (_, parameters, reason) => {
  const machine = machineOf(catalogue.find(({ id }) => id === 'WD-kormelPro')!);
  expect(refusalOf(machine, 'PROGRAMS.WM_WD.RESISTANT_COTTON', parameters)).toBe(reason);
});
