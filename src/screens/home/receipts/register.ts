import type { Subsystem } from '@/app/core/Subsystem';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

export const receiptData: Subsystem = {
  name: 'receiptData',
  logic: {
    slices: ['receipts'],
    on: [appliancesSlice.actions.downloadGenericFiles],
    load: async () => (await import('./logic')).logic,
  },
};
