import type { DashboardRows } from '@/appliances/modules/modulePoints';
import type { Zones } from '@/services/model/records/heatPump';
import { presentZones } from './model/zoneRooms';
import { airToWaterSlice } from './state/airToWaterSlice';

const { storeZones, turnTo } = airToWaterSlice.actions;

export const dashboardRows = {
  airToWaterConfigurationModule: {
    module: 'airToWaterConfiguration',
    // The epic that turns the slice may still be loading, while a second heat pump is opened.
    store: ({ payload }: { payload?: { data?: Zones } }, { macAddress }) =>
      payload?.data ? [turnTo(macAddress), storeZones(presentZones(payload.data))] : undefined,
  },
} satisfies DashboardRows;
