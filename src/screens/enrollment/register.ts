import type { Subsystem } from '@/app/core/Subsystem';
import { homeModules } from '@/appliances/modules/modulePoints';
import { noticeSlots } from '@/notifications/noticeSlots';
import { otaSlice } from './state/otaSlice';

export const enrollment: Subsystem = {
  name: 'enrollment',
  logic: { slices: ['ota'], load: async () => (await import('./logic')).logic },
  brings: [
    noticeSlots.with({
      getOtaUpdateCompletedToast: otaSlice.selectors.getOtaUpdateCompletedToast,
      setUpdateCompletedToast: otaSlice.actions.setUpdateCompletedToast,
    }),
    homeModules.with({ load: async () => (await import('./homeRows')).homeRows }),
  ],
};
