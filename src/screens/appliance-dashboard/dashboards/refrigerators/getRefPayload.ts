import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import type { CommandName, CommandPayload } from '@/appliances/model/CommandPayload';

/** A refrigerator's command only contains the parameters that change. */
export const getRefPayload = (
  { macAddress, applianceTypeName }: Pick<Appliance, 'macAddress' | 'applianceTypeName'>,
  commandName: CommandName,
  applianceOptions: Record<string, string> | null | undefined,
  ancillaryParameters: ParameterDefinitions | undefined,
  parameters: CommandPayload['parameters'],
) =>
  mapSendCommandPayload(macAddress, commandName, applianceOptions, ancillaryParameters, parameters, applianceTypeName);
