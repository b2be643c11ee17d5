import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { ACSeries } from '@/appliances/model/series';

/** The start command for a program from the list. Room and duct units need its parameters at the top level too. */
export function listStartPayload(
  command: CommandPayload,
  { applianceInstallationType, series }: Pick<Appliance, 'applianceInstallationType' | 'series'>,
): CommandPayload {
  const named = { ...command, attributes: { ...command.attributes, prStr: command.commandName } };
  const isCassette = applianceInstallationType === 'CAC' && series !== ACSeries.duct;
  return isCassette ? named : { ...named, ...command.parameters };
}
