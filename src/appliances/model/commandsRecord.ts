/*
 * Builds the stored form of a command dictionary in one pass. The start programs first receive
 * their durations, then each of them and the three control commands go through one builder, which
 * replaces absent fields with empty defaults and works out flat values from the parameter
 * definitions. The input isn't changed; new objects are returned.
 */
import type { ApplianceCommands, CommandDefinition, StoredProgram } from './ApplianceCommands';
import { CommandName } from './CommandPayload';
import { mapAncillaries, mapCommandParameters } from './commandValues';
import { withDurations } from './durations/withDurations';

export const CONTROLS = [CommandName.stopProgram, CommandName.resumeProgram, CommandName.pauseProgram] as const;

/**
 * The spread order decides who wins: a definition may override `programName`, but `type`, `name`
 * and the defaulted fields after it override the definition. The flat fields are recalculated here
 * even if the definition already has some.
 */
function programOf(type: CommandName, name: string, definition: CommandDefinition = {}): StoredProgram {
  const parameters = definition.parameters ?? {};
  const ancillaryParameters = definition.ancillaryParameters ?? {};
  return {
    ...(type === CommandName.startProgram && { programName: name }),
    ...definition,
    type,
    name,
    description: definition.description ?? '',
    protocolType: definition.protocolType ?? '',
    parameters,
    ancillaryParameters,
    remainingTimes: definition.remainingTimes ?? null,
    parametersFlat: mapCommandParameters(parameters),
    ancillaryParametersFlat: mapAncillaries(ancillaryParameters),
    durations: definition.durations ?? null,
  };
}

/**
 * Converts the cloud's dictionary to the format of the store and the database: each command gets its name, its own
 * values and its durations.
 */
export function commandsRecord(dictionary: ApplianceCommands) {
  const { dictionaryId, resultCode } = dictionary;
  // The service also sends null for what an appliance doesn't have.
  const applianceModel = dictionary.applianceModel ?? {};
  // Must come before `programOf`, which only copies `durations` and otherwise stores null.
  const startProgram = withDurations(dictionary).startProgram ?? {};
  // A null command has to become undefined, since the default for `definition` in `programOf`
  // doesn't apply to null.
  const control = (type: (typeof CONTROLS)[number]) => programOf(type, type, dictionary[type] ?? undefined);
  return {
    applianceModel: { ...applianceModel, modelId: applianceModel.id, attributes: applianceModel.attributes ?? [] },
    options: dictionary.options ?? {},
    settings: dictionary.settings ?? {},
    dictionaryId,
    resultCode,
    stopProgram: control(CommandName.stopProgram),
    resumeProgram: control(CommandName.resumeProgram),
    pauseProgram: control(CommandName.pauseProgram),
    startProgram: Object.fromEntries(
      Object.entries(startProgram).map(([name, program]) => [name, programOf(CommandName.startProgram, name, program)]),
    ),
  } satisfies ApplianceCommands;
}
