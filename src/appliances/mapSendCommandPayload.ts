import { rootConfig } from '@/app/core/rootConfig';
import { device } from '@/platform/device/device';
import type { CommandOrder } from './model/CommandOrder';
import { SendCommandChannel, SendCommandOrigin } from './model/CommandPayload';
import type { AncillaryValues, CommandName, CommandPayload } from './model/CommandPayload';
import { commandParameters } from './model/commandParameters';
import { ancillaryValues, mapAncillaries } from './model/commandValues';
import { namedForUnit, withoutUnit } from './model/laundryUnits';

let last = { clock: 0, stamp: 0 };

/** The id and timestamp that make each sending of a command unique, also of two in the same millisecond. */
export function commandStamp(macAddress: string) {
  const clock = Date.now();
  const wasSetBack = last.clock - clock > 1000;
  last = { clock, stamp: wasSetBack ? clock : Math.max(clock, last.stamp + 1) };
  const timestamp = new Date(last.stamp).toISOString();
  return { timestamp, transactionId: `${macAddress}_${timestamp}` };
}

/** The common structure of every command. Ancillary parameters may be definitions or plain values. */
export const mapSendCommandPayload = (
  macAddress: string,
  commandName: CommandName,
  applianceOptions: Record<string, string> | null | undefined,
  ancillaryParameters: unknown,
  parameters: CommandPayload['parameters'],
  applianceType: string,
  areAncillariesMapped = false,
): CommandPayload => ({
  macAddress,
  ...commandStamp(macAddress),
  commandName,
  applianceOptions: applianceOptions ?? {},
  device: {
    mobileId: device.uniqueId,
    mobileOs: 'android',
    osVersion: device.osVersion,
    appVersion: rootConfig.appVersion,
    deviceModel: device.deviceId,
  },
  attributes: { channel: SendCommandChannel.MobileApp, origin: SendCommandOrigin.StandardProgram },
  ancillaryParameters: areAncillariesMapped
    ? (ancillaryParameters as AncillaryValues)
    : mapAncillaries(ancillaryParameters),
  parameters,
  applianceType,
});

/** A laundry centre's values are those of a washing machine or a dryer, under the names of the unit. */
function parametersForUnit(unit: string, order: CommandOrder) {
  const { definition, choices = {} } = order;
  const parameters = definition?.parameters && withoutUnit(definition.parameters);
  const values = commandParameters({
    ...order,
    definition: { ...definition, parameters },
    choices: withoutUnit(choices),
  });
  return values && namedForUnit(unit, values);
}

/**
 * Builds a command from its definition. Families add their own values through the order. A start that the appliance
 * can't carry out is marked as impossible: that is shown instead of sending it.
 */
export function buildCommand(order: CommandOrder): CommandPayload {
  const { appliance, commandName, definition, ancillaryChoices, options, unit } = order;
  const { programName = definition?.programName, prStr, origin = SendCommandOrigin.StandardProgram, recipeId } = order;
  const parameters = unit ? parametersForUnit(unit, order) : commandParameters(order);
  const payload = mapSendCommandPayload(
    appliance.macAddress,
    commandName,
    options,
    ancillaryValues(definition?.ancillaryParameters, ancillaryChoices),
    parameters ?? {},
    appliance.applianceTypeName,
    true,
  );
  return {
    ...payload,
    attributes: { ...payload.attributes, origin, ...(prStr && { prStr }) },
    ...(programName && { programName }),
    ...(recipeId && { recipeId }),
    ...(!parameters && { isImpossible: true as const }),
  };
}
