import { isTD } from '@/appliances/model/ApplianceType';
import { isAutodoseMultiTankParam } from '@/appliances/model/autodoseTanks';
import { ancillaryValues } from '@/appliances/model/commandValues';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { toProgramCommand } from '../commands/toProgramCommand';
import { isDryKey, stripTDWMKeys, valuesOf } from '../definitions';
import { nameOfValue } from '../labels/optionLabels';
import { OFF_TEXT } from '../labels/textKeys';
import { SET_ASIDE } from '../options/multiTank';
import { optionOf, parameterOptions } from '../options/parameterOptions';
import { getOptionSelectedValue, type ParameterViews } from '../options/ParameterView';
import type { CommandSource, ProgramCommand, RunningCommand, Values } from '../ProgramCommand';
import { normalizeCommandParameters } from '../rules/normalizeCommandParameters';
import { ParameterMaps } from '../rules/ParameterMaps';
import { stainText } from '../rules/ruleTables';
import { BY_TIME } from '../tresk/drying';
import { enterTreskProgram } from '../tresk/payloadRules';
import { firstGiven, isOn, OFF, textsOf } from '../values';
import { cycleOf, type Cycle, type Machine, type ProgramDraft } from './ProgramDraft';
import { settle, takes } from './settle';

export interface Opening {
  /** Leaves the drying out. */
  isOnlyWashing?: boolean;
  /** The filter of the list that the program was picked from. */
  washingType?: string;
}

/** What a command brings that its program still takes. Drying that it leaves out stays out. */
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

/** Tanks, fabric and refresh level come from the dictionary alone: they catch up here. */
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

/** Of the stains that share the command's value, the one that it names; else the first. */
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

/** Some series of dryers mean another dryness by the same level. */
function nameDryLevels(maps: ParameterMaps, series: string | undefined) {
  maps.changeRecord('dryLevel', ({ key, value, options: usual }) => {
    const options = usual.map((option) => ({
      ...option,
      label: nameOfValue(key, option.value, series) ?? option.label,
    }));
    return { options, optionLabelSelected: getOptionSelectedValue(options, value) };
  });
}

/** A dryer that runs by time reports a level that means just that. */
function asRunning(command: RunningCommand): RunningCommand {
  const parameters = stripTDWMKeys(command.parameters);
  const isByTime = parameters.dryLevel === BY_TIME && isOn(parameters.dryTimeMM);
  return { ...command, parameters: { ...parameters, ...(isByTime && { dryLevel: OFF }) } };
}

/** The records with their values as those that changes count from. */
export const asOpened = (records: ParameterViews): ParameterViews =>
  Object.fromEntries(
    Object.entries(records).map(([key, record]) => [
      key,
      record && { ...record, originalValue: record.value, isChangeValueForFavourite: false },
    ]),
  );

/** The draft of a program, a favourite, an earlier start or the running one; nothing when the appliance has no such program. */
export function openDraft(machine: Machine, source: CommandSource, opening: Opening = {}): ProgramDraft | undefined {
  const { appliance, commands } = machine;
  const picked = toProgramCommand(source);
  const { programName } = picked.command;
  if (!commands.startProgram?.[programName]) return undefined;

  const cycle = cycleOf(machine, programName);
  const { program, type, isTresk } = cycle;
  const { isOnlyWashing, washingType = isOnlyWashing ? WashingTypes.WASH : undefined } = opening;
  const { currentRunCommand } = source;
  const keepsDrying = Boolean(picked.favouriteName ?? picked.command.suggestedProgramName);
  const entered = isTresk && !isTD(type) ? enterTreskProgram(cycle, picked, { washingType, keepsDrying }) : picked;
  const kept = currentRunCommand ? {} : valuesToKeep(cycle, entered);

  const records = normalizeCommandParameters({
    dictionaryParameters: program.parameters,
    dictionaryAncillary: program.ancillaryParameters,
    programName,
    applianceType: type,
    applianceModel: commands.applianceModel,
    favorite: { command: { parameters: kept } },
    currentRunCommand: currentRunCommand && asRunning(currentRunCommand),
    // A favourite dries if it was saved that way.
    isOnlyWashing: washingType === WashingTypes.WASH && !keepsDrying,
    lastShadowParameters: appliance.lastShadow?.parameters,
  });
  const maps = new ParameterMaps({
    parameters: textsOf(Object.fromEntries(Object.keys(program.parameters).map((key) => [key, records[key]?.value]))),
    ancillaryParameters: {
      ...ancillaryValues(program.ancillaryParameters),
      ...textsOf(picked.command.ancillaryParameters),
    },
    parametersUIScreen: records,
  });
  restore(maps, kept, picked);
  restoreStain(maps, picked);
  if (isTD(type)) nameDryLevels(maps, appliance.series);
  // A running cycle is shown as it runs, whatever the program would allow today.
  const { parametersUIScreen, ...values } = currentRunCommand ? maps.getParameters() : settle(maps, cycle);
  return {
    ...picked,
    draftFor: appliance.macAddress,
    ...(currentRunCommand && { isRunning: true }),
    command: { ...picked.command, ...values, parametersUIScreen: asOpened(parametersUIScreen) },
  };
}
