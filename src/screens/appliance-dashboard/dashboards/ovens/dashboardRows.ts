/*
 * Connects the "jollyFunction" module of OV appliances to the store: its package is passed to the
 * oven features slice's storeJollyFunction action.
 */
import type { DashboardRows } from '@/appliances/modules/modulePoints';
import type { JollyPackage } from './model/JollyPackage';
import { ovenFeaturesSlice } from './state/ovenFeaturesSlice';

const { actions: oven } = ovenFeaturesSlice;

export const dashboardRows = {
  jollyFunctionModule: {
    module: 'jollyFunction',
    only: ['OV'],
    store: (jollyFunction: JollyPackage) => oven.storeJollyFunction(jollyFunction),
  },
} satisfies DashboardRows;
