import { appliancesSlice } from '../state/appliancesSlice';
import type { DashboardRows } from './modulePoints';

const { actions: appliances } = appliancesSlice;

export const dashboardRows = {
  lastCommandsGroupsModule: {
    module: 'lastCommandsGroups',
    store: (
      { lastCommand, appliances: appliancesStatus }: { lastCommand: unknown[]; appliances: unknown },
      { macAddress: applianceGroupId },
    ) => [
      appliances.storeLastCommandsGroup({ applianceGroupId, commands: lastCommand }),
      appliances.storeLastCommandsGroupAppliancesStatus({ applianceGroupId, appliancesStatus }),
    ],
  },
} satisfies DashboardRows;
