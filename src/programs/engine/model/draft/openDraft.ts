import { isTD } from '@/appliances/model/ApplianceType';
import { isAutodoseMultiTankParam } from '@/appliances/model/autodoseTanks';
import { ancillaryValues } from '@/appliances/model/commandValues';
import { toProgramCommand } from '../commands/toProgramCommand';
import { isDryKey, stripTDWMKeys, valuesOf } from '../definitions';
import { nameOfValue } from '../labels/optionLabels';
import { OFF_TEXT } from '../labels/textKeys';
import { SET_ASIDE } from '../options/multiTank';
import { optionOf, parameterOptions } from '../options/parameterOptions';
import { getOptionSelectedValue, type ParameterViews } from '../options/ParameterView';
import type { CommandSource, ProgramCommand, Values } from '../ProgramCommand';
import { normalizeCommandParameters } from '../rules/normalizeCommandParameters';
import { ParameterMaps } from '../rules/ParameterMaps';
import { stainText } from '../rules/ruleTables';
import { summedUpDrying } from '../rules/summaries';
import { withChosenDrying } from '../tresk/drying';
import { enterTreskProgram } from '../tresk/payloadRules';
import { firstGiven, isOn, OFF, textsOf } from '../values';
import { cycleOf, type Cycle, type Machine, type ProgramDraft } from './ProgramDraft';
import { settle, takes } from './settle';

export interface Opening {
  /** Opens a program that can also dry without its drying. */
  isOnlyWashing?: boolean;
}

/** The command's values that its program still allows. Drying that isn't in the command is off, not at its default. */
function valuesToKeep(cycle: Cycle, { command: { parameters } }: ProgramCommand): Values {
  const given = textsOf(parameters);
  if (Object.keys(given).length === 0) return {};
  const keptOf = (key: string) =>
    [given[key], isDryKey(key) ? OFF : undefined].find((value) => value !== undefined && takes(cycle, key, value));
  return Object.fromEntries(Object.keys(cycle.program.parameters).map((key) => [key, keptOf(key)]));
}

function tankOptions(values: readonly string[]) {
  const levels = parameterOptions.autodoseOptions();
  return values
    .filter((value) => value !== SET_ASIDE)
    .map((value) => levels.find((level) => level.value === value) ?? optionOf(value, isOn(value) ? value : OFF_TEXT));
}

/** The records of tanks, fabric and refresh level are built from the dictionary alone, so stored values follow here. */
function restore(maps: ParameterMaps, kept: Values, { command }: ProgramCommand) {
  const { dryLevel, steamType } = command.ancillaryParameters;
  const tanks = Object.keys(maps.records).filter(isAutodoseMultiTankParam);
  for (const key of tanks)
    maps.changeRecord(key, ({ dictionaryParameter }) => ({ options: tankOptions(valuesOf(dictionaryParameter)) }));

  const stored: Values = { ...kept, eStrova: firstGiven(dryLevel, steamType) };
  for (const key of [...tanks, 'texture', 'eStrova']) {
    const record = maps.records[key];
    const value = stored[key] ?? record?.value;
    if (record?.isVisible && value && (value === SET_ASIDE || record.options.some((option) => option.value === value)))
      maps.updateParam(key, value);
  }
}

/** Several stains share one value: selects the one that the command names, else the first. */
function restoreStain(maps: ParameterMaps, { command }: ProgramCommand) {
  const named = stainText(firstGiven(command.ancillaryParameters.stainTypeKey) ?? '');
  maps.changeRecord('stainType', ({ options, value }) => {
    const alike = options.filter((option) => option.value === value);
    const stain = alike.find(({ label }) => label === named) ?? alike[0];
    return {
      options: options.map((option) => ({ ...option, isSelected: option === stain })),
      optionLabelSelected: stain?.label ?? value,
    };
  });
}

/** The same level means a different dryness in some series of dryers. */
function nameDryLevels(maps: ParameterMaps, series: string | undefined) {
  maps.changeRecord('dryLevel', ({ key, value, options: usual }) => {
    const options = usual.map((option) => ({
      ...option,
      label: nameOfValue(key, option.value, series) ?? option.label,
    }));
    return { options, optionLabelSelected: getOptionSelectedValue(options, value) };
  });
  maps.changeRecord('drying', (drying) => summedUpDrying(drying, maps.records));
}

/** Takes the values of `saved`, by default the current ones, as those against which changes are detected. */
export const asOpened = (records: ParameterViews, saved = records): ParameterViews =>
  Object.fromEntries(
    Object.entries(records).map(([key, record]) => {
      const original = saved[key] ?? record;
      return [
        key,
        record &&
          original && {
            ...record,
            originalValue: original.value,
            originalLabel: original.optionLabelSelected,
            isChangeValueForFavourite: record.value !== original.value,
          },
      ];
    }),
  );

/** The draft of a program, a favourite, an earlier start or the running cycle; undefined for an unknown program. */
export function openDraft(
  machine: Machine,
  source: CommandSource,
  { isOnlyWashing = false }: Opening = {},
): ProgramDraft | undefined {
  const { appliance, commands } = machine;
  const picked = toProgramCommand(source);
  const { programName } = picked.command;
  if (!commands.startProgram?.[programName]) return undefined;

  const cycle = cycleOf(machine, programName);
  const { program, type, isTresk } = cycle;
  const { currentRunCommand } = source;
  const keepsDrying = Boolean(picked.favouriteName ?? picked.command.suggestedProgramName);
  const entered = isTresk && !isTD(type) ? enterTreskProgram(cycle, picked, { isOnlyWashing, keepsDrying }) : picked;
  const kept = currentRunCommand ? {} : valuesToKeep(cycle, entered);

  const records = normalizeCommandParameters({
    dictionaryParameters: program.parameters,
    dictionaryAncillary: program.ancillaryParameters,
    programName,
    applianceType: type,
    applianceModel: commands.applianceModel,
    favorite: { command: { parameters: kept } },
    currentRunCommand: currentRunCommand && {
      ...currentRunCommand,
      parameters: withChosenDrying(stripTDWMKeys(currentRunCommand.parameters)),
    },
    // A favourite dries if it was saved that way.
    isOnlyWashing: isOnlyWashing && !keepsDrying,
    lastShadowParameters: appliance.lastShadow?.parameters,
  });
  const maps = new ParameterMaps({
    // Also those without any value yet, as a choice is only sent for a known key.
    parameters: Object.fromEntries(
      Object.keys(program.parameters).flatMap((key) => (records[key] ? [[key, firstGiven(records[key].value)]] : [])),
    ),
    ancillaryParameters: {
      ...ancillaryValues(program.ancillaryParameters),
      ...textsOf(picked.command.ancillaryParameters),
    },
    parametersUIScreen: records,
  });
  restore(maps, currentRunCommand ? textsOf(stripTDWMKeys(currentRunCommand.parameters)) : kept, picked);
  restoreStain(maps, picked);
  if (isTD(type)) nameDryLevels(maps, appliance.series);
  // A running cycle is shown as it runs, whatever the program would allow today.
  const { parametersUIScreen, ...values } = currentRunCommand ? maps.getParameters() : settle(maps, cycle);
  const listed = source.listed && openDraft(machine, { command: source.listed }, { isOnlyWashing });
  const isAsListed = (key: string) => parametersUIScreen[key]?.value === listed?.command.parametersUIScreen[key]?.value;
  return {
    ...picked,
    draftFor: appliance.macAddress,
    ...(currentRunCommand && { isRunning: true }),
    ...(listed && { setLastTime: Object.keys(parametersUIScreen).filter((key) => !isAsListed(key)) }),
    command: { ...picked.command, ...values, parametersUIScreen: asOpened(parametersUIScreen) },
  };
}
