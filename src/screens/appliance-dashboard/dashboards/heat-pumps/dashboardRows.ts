/*
 * Connects a dashboard module to the store: zones in its answer pass through presentZones and are
 * then stored.
 */
import type { DashboardRows } from '@/appliances/modules/modulePoints';
import type { Zones } from '@/services/model/records/heatPump';
import { presentZones } from './model/zoneRooms';
import { airToWaterSlice } from './state/airToWaterSlice';

const { storeZones } = airToWaterSlice.actions;

export const dashboardRows = {
  airToWaterConfigurationModule: {
    module: 'airToWaterConfiguration',
    // Without data this gives no action, so an empty answer doesn't replace the stored zones.
    store: ({ payload }: { payload?: { data?: Zones } }) => payload?.data && storeZones(presentZones(payload.data)),
  },
} satisfies DashboardRows;
