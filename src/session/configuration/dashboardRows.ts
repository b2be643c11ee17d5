import type { DashboardRows } from '@/appliances/modules/modulePoints';
import type { GoodnightOption } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';

export const dashboardRows = {
  adaptiveGoodnightModule: {
    module: 'adaptiveGoodNight',
    store({ enabled, timeRange }: GoodnightOption, { state, activeAppliance }) {
      if (!activeAppliance) return undefined;
      const { macAddress } = activeAppliance;
      const { eveningTime, morningTime } = timeRange ?? {};
      const known = configSlice.selectors.getGoodnightOption(state)?.[macAddress];
      const data = { ...known, enabled, timeRange: { eveningTime, morningTime } as GoodnightOption['timeRange'] };
      return configSlice.actions.storeGoodnightOptions({ macAddress, data });
    },
  },
} satisfies DashboardRows;
