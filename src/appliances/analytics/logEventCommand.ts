import type { CommandPayload, SendCommandRequest } from '../model/CommandPayload';
import { isWD, isWM } from '../model/ApplianceType';
import { logMixPanelEvent } from '@/app/frame/analytics/logMixPanelEvent';

/** What a screen tells of a command beside the command itself. */
export type CommandContext = Omit<SendCommandRequest, 'commandName' | 'sendCommandPayload' | 'applianceMacAddress'>;

/** The value of an ancillary parameter, which may come inside its definition. */
function ancillaryValue(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  const { defaultValue, fixedValue } = value as { defaultValue?: unknown; fixedValue?: unknown };
  return defaultValue ?? fixedValue ?? value;
}

const commandProperties = ({ commandName, programName, applianceType, attributes, ...command }: CommandPayload) => ({
  commandName,
  programName,
  applianceType,
  parameters: command.parameters,
  programTitle: attributes?.prStr,
  channel: attributes?.channel,
  origin: attributes?.origin,
  programType: command.ancillaryParameters?.programType,
  ecoMode: ancillaryValue(command.ancillaryParameters?.ecoMode),
});

export function logEventCommand(command: CommandPayload, context: CommandContext = {}) {
  const { recipeId = command.parameters?.recipeId, parameters, applianceType } = command;
  const washes = isWM(applianceType) || isWD(applianceType);
  logMixPanelEvent('COMMAND_SENT', {
    ...commandProperties(command),
    ...context,
    recipeId: recipeId === 'NULL' ? undefined : recipeId,
    ...(washes && { temperature: parameters?.temp, spinSpeed: parameters?.spinSpeed }),
  });
}

/** The members of a group get the same command, so the first stands for all. */
export function logEventCommandGroup([first]: readonly CommandPayload[], context: CommandContext = {}) {
  if (first) logMixPanelEvent('GROUP_COMMAND_SENT', { ...commandProperties(first), ...context });
}
