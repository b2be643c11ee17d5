import type { DashboardRows } from '@/appliances/modules/modulePoints';
import { airToWaterSlice, type Zones } from './state/airToWaterSlice';

const { storeZones } = airToWaterSlice.actions;

export const dashboardRows = {
  airToWaterConfigurationModule: {
    module: 'airToWaterConfiguration',
    store: ({ payload }: { payload?: { data?: Zones } }) => (payload?.data ? storeZones(payload.data) : undefined),
  },
} satisfies DashboardRows;
