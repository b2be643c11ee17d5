/*
 * Stores a group's last commands and the status of its appliances, with the commands first brought
 * into one shape.
 */
import { isRecord } from '@/services/model/shape';
import { appliancesSlice } from '../state/appliancesSlice';
import type { DashboardRows } from './modulePoints';

const { actions: appliances } = appliancesSlice;

/** A group's commands as the entries of a history. They may come bare, and within a record. */
function historyOf(lastCommand: unknown) {
  const commands = isRecord(lastCommand) ? lastCommand.commands : lastCommand;
  if (!Array.isArray(commands)) return [];
  // Entries that aren't records are dropped. A bare `{ programName: 'X' }` becomes `{ command: {
  // programName: 'X' } }`, and an entry that has a `command` key stays as it is.
  return commands.filter(isRecord).map((entry) => ('command' in entry ? entry : { command: entry }));
}

export const dashboardRows = {
  lastCommandsGroupsModule: {
    module: 'lastCommandsGroups',
    store: (
      { lastCommand, appliances: appliancesStatus }: { lastCommand: unknown; appliances: unknown },
      { macAddress: applianceGroupId },
    ) => [
      appliances.storeLastCommandsGroup({ applianceGroupId, commands: historyOf(lastCommand) }),
      appliances.storeLastCommandsGroupAppliancesStatus({ applianceGroupId, appliancesStatus }),
    ],
  },
} satisfies DashboardRows;
