/*
 * Makes up a history entry for a program as if the app had sent its start command in the past. The
 * values come from the appliance's own startProgram commands, and withSentMinutes() has the last
 * word on the finished command.
 */
import { DAY_MS } from '@/app/core/durations';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { SendCommandChannel, SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { ancillaryValues, commandValues } from '@/appliances/model/commandValues';
import { plainStartChoices } from '@/appliances/model/durations/plainStart';
import { withSentMinutes } from '@/screens/appliance-dashboard/dashboards/ovens/model/ovenMinutes';
import type { HomeAppliance } from '../appliances/HomeAppliance';

/** A program as it was started some days ago, with its own values. */
export function pastStart({ record, commands }: HomeAppliance, programName: string, daysAgo: number): CommandHistory {
  const { macAddress, applianceTypeName: applianceType } = record;
  // Undefined if the appliance doesn't have this program. The entry is still made then, but
  // without a prStr.
  const program = commands.startProgram?.[programName];
  // With daysAgo 1, this is 24 hours before now. The transactionId contains it, so starts on
  // different days get different ids.
  const timestamp = new Date(Date.now() - daysAgo * DAY_MS).toISOString();
  const command = {
    macAddress,
    applianceType,
    timestamp,
    transactionId: `${macAddress}_${timestamp}`,
    commandName: 'startProgram' as const,
    programName,
    attributes: {
      channel: SendCommandChannel.MobileApp,
      origin: SendCommandOrigin.StandardProgram,
      prStr: program?.prStr,
    },
    parameters: commandValues(program?.parameters, { choices: program && plainStartChoices(program) }),
    ancillaryParameters: ancillaryValues(program?.ancillaryParameters),
  };
  return {
    command: withSentMinutes(command, commands),
    timestampAccepted: timestamp,
    timestampExecuted: timestamp,
  };
}
