import { translate } from '@/app/core/translate';
import { buildCommand } from '@/appliances/mapSendCommandPayload';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { isLC, isTD } from '@/appliances/model/ApplianceType';
import type { CommandName, CommandPayload } from '@/appliances/model/CommandPayload';
import { CONTROLS } from '@/appliances/model/commandsRecord';
import type { Choices } from '@/appliances/model/commandValues';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { unitInSight, unitOfProgram } from '@/appliances/model/laundryUnits';
import { mapParams } from './model/commands/mapParams';
import { toProgramCommand } from './model/commands/toProgramCommand';
import { DRY_KEYS, isDryKey, isFixed, ownValueOf, strippedProgram, type Program } from './model/definitions';
import type { CommandSource, Values } from './model/ProgramCommand';
import { textsOf } from './model/values';

/** The program's default values, overridden by the command's. Drying that the command leaves out stays null. */
function choicesOf({ parameters, ancillaryParameters }: Program, values: Values, type: string): Choices {
  const onlyDries = isTD(type) || ownValueOf(ancillaryParameters.programType) === WashingTypes.DRY;
  const takesOwnDrying = onlyDries && !DRY_KEYS.some((key) => key in values);
  const own = mapParams(parameters, values);
  const defined = Object.entries(parameters).map(([name, definition]) => {
    if (isFixed(definition)) return [name, own[name] ?? null] as const;
    return [name, values[name] ?? (isDryKey(name) && !takesOwnDrying ? null : own[name])] as const;
  });
  return { ...values, ...Object.fromEntries(defined) };
}

/** The level and the time of drying stand for each other, beyond what the program lists: both are sent as chosen. */
const withFreeDrying = ({ parameters, ...program }: Program) => ({
  ...program,
  parameters: Object.fromEntries(
    Object.entries(parameters).filter(([name, definition]) => isFixed(definition) || !isDryKey(name)),
  ),
});

/**
 * A start, pause, resume or stop for a laundry appliance or a dishwasher. A laundry centre gets it under the names
 * of the unit that is meant, so what else is to be sent, such as a delay, goes into `selected` and not into the result.
 */
export function getWmWdSendCommandPayload(
  selected: CommandSource | null | undefined,
  commandName: CommandName,
  commands: ApplianceCommands | undefined,
  appliance: Appliance,
  options?: Record<string, string> | null,
  _reserved?: null,
  /** Where the command is for another appliance, as that of a washing machine for its dryer. */
  macAddress = appliance.macAddress,
  _isSynchronised = false,
  /** The duration that the app has shown. */
  minutes?: number | null,
): CommandPayload {
  const { applianceTypeName: type } = appliance;
  const order = { appliance: { macAddress, applianceTypeName: type }, commandName, options };
  const control = CONTROLS.find((name) => name === commandName);
  if (control) return buildCommand({ ...order, definition: commands?.[control], unit: unitInSight(appliance) });

  const { programName, parameters, ancillaryParameters, origin } = toProgramCommand(selected ?? {}).command;
  const program = commands?.startProgram?.[programName];
  const payload = buildCommand({
    ...order,
    definition: program && withFreeDrying(strippedProgram(program)),
    choices: choicesOf(strippedProgram(program), parameters, type),
    unit: isLC(type) ? unitOfProgram(programName) : '',
    programName,
    origin,
    prStr: translate(programName),
  });
  return {
    ...payload,
    ancillaryParameters: {
      ...payload.ancillaryParameters,
      ...ancillaryParameters,
      ...textsOf({ remainingTime: minutes }),
    },
  };
}
