import { rootConfig } from '@/app/core/rootConfig';
import { device } from '@/platform/device/device';
import type { CommandOrder } from './model/CommandOrder';
import { SendCommandChannel, SendCommandOrigin } from './model/CommandPayload';
import type { AncillaryValues, CommandName, CommandPayload } from './model/CommandPayload';
import { ancillaryValues, commandValues, mapAncillaries } from './model/commandValues';

/** The id and timestamp that make each sending of a command unique. */
export function commandStamp(macAddress: string) {
  const timestamp = new Date().toISOString();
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

/** Builds a command from its definition. Families add their own values through the order. */
export function buildCommand(order: CommandOrder): CommandPayload {
  const { appliance, commandName, definition, choices, ancillaryChoices, ownValues, options } = order;
  const { programName = definition?.programName, prStr, origin = SendCommandOrigin.StandardProgram, recipeId } = order;
  const payload = mapSendCommandPayload(
    appliance.macAddress,
    commandName,
    options,
    ancillaryValues(definition?.ancillaryParameters, ancillaryChoices),
    commandValues(definition?.parameters, { choices, ownValues }),
    appliance.applianceTypeName,
    true,
  );
  return {
    ...payload,
    attributes: { ...payload.attributes, origin, ...(prStr && { prStr }) },
    ...(programName && { programName }),
    ...(recipeId && { recipeId }),
  };
}
